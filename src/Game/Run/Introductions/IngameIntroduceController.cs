namespace Wickward.Game;

/// <summary>Tells the screen of a run that somebody is being introduced.</summary>
public static class IngameIntroduceController
{
    public static Signal<IngameIntroduceUIInfo> doIntroduceUIEvent = new();

    public static void DoIntroduceUI(IngameIntroduceUIInfo info) => doIntroduceUIEvent.Raise(info);
}
