namespace Wickward.Game;

/// <summary>Content of the glass house: a shelf for each difficulty, a pot for each stage won there.</summary>
public sealed class GrowthFundConfigObject : ConfigObject
{
    public List<GrowthFundModeInfo> modeInfos = [];

    public GrowthFundModeInfo? GetModeInfo(int modeId) => modeInfos.Find(mode => mode.difficultId == modeId);
    public List<GrowthFundMilestoneInfo>? GetMilestoneInfo(int modeId) => GetModeInfo(modeId)?.milestoneInfos;

    /// <summary>Index of the last reward that this progress reaches; -1 for none.</summary>
    public int GetIndexOfMilestoneInfo(int modeId, int chapter, int stage) =>
        GetMilestoneInfo(modeId)?.FindLastIndex(milestone => milestone.CompareProgressWithInput(chapter, stage) <= 0) ?? -1;
}
