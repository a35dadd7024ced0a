namespace Wickward.Game;

/// <summary>What the developers' console has switched on since the start.</summary>
static class CheatModel
{
    /// <summary>The next floor is this one, whatever the map says.</summary>
    public static bool m_isActiveLoadExactLevel;
    public static string m_levelLayoutName = "";
    public static bool m_canShowCheatSkipComplete, m_canShowCheatWorldInfo;
}
