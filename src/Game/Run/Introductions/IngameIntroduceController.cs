namespace Wickward.Game;

/// <summary>Events about introductions in a run.</summary>
public static class IngameIntroduceController
{
    public static Signal<IngameIntroduceUIInfo> doIntroduceUIEvent = new();
    /// <summary>Raised to hide everything else on the screen, or to show it again.</summary>
    public static Signal<bool> setActiveUIEvent = new();

    public static void SetActiveUI(bool isActive) => setActiveUIEvent.Raise(isActive);
    public static void DoIntroduceUI(IngameIntroduceUIInfo info) => doIntroduceUIEvent.Raise(info);
}
