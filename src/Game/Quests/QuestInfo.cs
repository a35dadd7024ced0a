namespace Wickward.Game;

/// <summary>One thing that is counted, and the targets on its way.</summary>
public sealed class QuestInfo
{
    public string questId = "";
    /// <summary>Key of the text that asks for it; the target is filled in.</summary>
    public string questDesc = "";
    public QuestStageInfo[] questStages = [];
    /// <summary>Gold for each stage.</summary>
    public int rewardValue;
    /// <summary>Only the day and the week ask for it.</summary>
    public bool isHidden;

    /// <summary>The last one stands for whatever lies beyond it.</summary>
    public QuestStageInfo GetStage(int stage) => questStages[Math.Clamp(stage, 0, questStages.Length - 1)];
}
