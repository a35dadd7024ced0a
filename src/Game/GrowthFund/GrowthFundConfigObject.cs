namespace Wickward.Game;

/// <summary>The glass house: one shelf for each difficulty, one pot for each stage won there.</summary>
public sealed class GrowthFundConfigObject : ConfigObject
{
    public List<GrowthFundModeInfo> modeInfos = [];

    public GrowthFundModeInfo? GetModeInfo(int modeId) => modeInfos.Find(mode => mode.difficultId == modeId);
    public List<GrowthFundMilestoneInfo>? GetMilestoneInfo(int modeId) => GetModeInfo(modeId)?.milestoneInfos;

    /// <summary>The last milestone that this progress reaches; -1 for none.</summary>
    public int GetIndexOfMilestoneInfo(int modeId, int chapter, int stage) =>
        GetMilestoneInfo(modeId)?.FindLastIndex(milestone => milestone.CompareProgressWithInput(chapter, stage) <= 0) ?? -1;
}
