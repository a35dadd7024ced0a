namespace Wickward.Game;

/// <summary>A quest: what is counted, and the targets on its way.</summary>
public sealed class QuestInfo
{
    public string questId = "";
    /// <summary>Key of the text that players read; the target is filled in.</summary>
    public string questDesc = "";
    public QuestStageInfo[] questStages = [];
    /// <summary>Gold for each stage.</summary>
    public int rewardValue;
    /// <summary>Left out of the lists for life: only wishes of the day and the week use it.</summary>
    public bool isHidden;

    /// <summary>The stage with this number, or the last one beyond the end.</summary>
    public QuestStageInfo GetStage(int stage) => questStages[Math.Clamp(stage, 0, questStages.Length - 1)];
}
