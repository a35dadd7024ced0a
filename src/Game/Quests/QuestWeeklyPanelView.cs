namespace Wickward.Game;

public sealed class QuestWeeklyPanelView : QuestRoundPanelView
{
    protected override QuestRound Round => QuestBridge.Week;
}
