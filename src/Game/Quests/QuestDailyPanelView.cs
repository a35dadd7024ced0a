namespace Wickward.Game;

public sealed class QuestDailyPanelView : QuestRoundPanelView
{
    protected override QuestRound Round => QuestBridge.Day;
}
