namespace Wickward.Game;

/// <summary>Shape of the upgrade tree, and what its nodes do.</summary>
public sealed class UpgradeTreeConfigObject : ConfigObject
{
    public Dictionary<UpgradeTreeMainFeatureNodeType, UpgradeTreeFeatureNodeInfo> mainFeatureNodeInfos = [];
    public Dictionary<UpgradeTreeSubFeatureNodeType, UpgradeTreeFeatureNodeInfo> subFeatureNodeInfos = [];
    /// <summary>Main nodes from left to right. Saved levels belong to places in this list.</summary>
    public List<UpgradeTreeMainNodeGraphData> graphConfig = [];
}
