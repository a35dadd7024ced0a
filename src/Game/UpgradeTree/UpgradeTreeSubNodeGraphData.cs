namespace Wickward.Game;

/// <summary>A small node with the next one of its chain, away from the main node.</summary>
public sealed class UpgradeTreeSubNodeGraphData : UpgradeTreeNodeGraphData
{
    public UpgradeTreeSubFeatureNodeType nodeType;
    public UpgradeTreeSubNodeGraphData? nextNode;

    public UpgradeTreeSubNodeDirectionType Direction { get; set; }
    /// <summary>Place in its chain; 0 is beside the main node.</summary>
    public int Index { get; set; }
    public override bool IsMain => false;
    public override UpgradeTreeFeatureNodeInfo Info => UpgradeTreeModel.config.subFeatureNodeInfos[nodeType];
}
