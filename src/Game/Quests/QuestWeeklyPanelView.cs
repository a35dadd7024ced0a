namespace Wickward.Game;

/// <summary>The tab of this week's wishes.</summary>
public sealed class QuestWeeklyPanelView : QuestRoundPanelView
{
    protected override QuestRound Round => QuestBridge.Week;
}
