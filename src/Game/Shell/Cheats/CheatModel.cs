namespace Wickward.Game;

/// <summary>State of the developers' console since the start of the game.</summary>
static class CheatModel
{
    /// <summary>True when the next floor is the one named below, instead of the planned one.</summary>
    public static bool m_isActiveLoadExactLevel;
    public static string m_levelLayoutName = "";
    public static bool m_canShowCheatSkipComplete, m_canShowCheatWorldInfo;
}
