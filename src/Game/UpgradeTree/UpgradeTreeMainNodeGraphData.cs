namespace Wickward.Game;

/// <summary>A main node, and the chains above and below it.</summary>
public sealed class UpgradeTreeMainNodeGraphData : UpgradeTreeNodeGraphData
{
    public UpgradeTreeMainFeatureNodeType nodeType;
    public UpgradeTreeSubNodeGraphData? topLine, bottomLine;

    public override bool IsMain => true;
    public override UpgradeTreeFeatureNodeInfo Info => UpgradeTreeModel.config.mainFeatureNodeInfos[nodeType];
}
