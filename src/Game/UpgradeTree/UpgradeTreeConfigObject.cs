namespace Wickward.Game;

/// <summary>The shape of the upgrade tree, and what its nodes do.</summary>
public sealed class UpgradeTreeConfigObject : ConfigObject
{
    public Dictionary<UpgradeTreeMainFeatureNodeType, UpgradeTreeFeatureNodeInfo> mainFeatureNodeInfos = [];
    public Dictionary<UpgradeTreeSubFeatureNodeType, UpgradeTreeFeatureNodeInfo> subFeatureNodeInfos = [];
    /// <summary>From left to right; stored levels know them by their place.</summary>
    public List<UpgradeTreeMainNodeGraphData> graphConfig = [];
}
