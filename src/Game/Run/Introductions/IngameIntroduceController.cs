namespace Wickward.Game;

/// <summary>Tells the screen of a run that somebody is being introduced.</summary>
public static class IngameIntroduceController
{
    public static Signal<IngameIntroduceUIInfo> doIntroduceUIEvent = new();
    /// <summary>Everything else on the screen goes, and comes back.</summary>
    public static Signal<bool> setActiveUIEvent = new();

    public static void SetActiveUI(bool isActive) => setActiveUIEvent.Raise(isActive);
    public static void DoIntroduceUI(IngameIntroduceUIInfo info) => doIntroduceUIEvent.Raise(info);
}
