namespace Wickward.Game;

/// <summary>A stage of a list for life, or the target of a wish.</summary>
public sealed class QuestStageInfo
{
    public int stageValue;
}
