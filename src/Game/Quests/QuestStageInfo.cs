namespace Wickward.Game;

public sealed class QuestStageInfo
{
    public int stageValue;
}
