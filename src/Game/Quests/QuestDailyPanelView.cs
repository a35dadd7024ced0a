namespace Wickward.Game;

/// <summary>The tab of today's wishes.</summary>
public sealed class QuestDailyPanelView : QuestRoundPanelView
{
    protected override QuestRound Round => QuestBridge.Day;
}
