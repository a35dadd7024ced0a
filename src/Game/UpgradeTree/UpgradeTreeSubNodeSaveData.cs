namespace Wickward.Game;

/// <summary>Levels of the small nodes at a main node, by their places in the two chains.</summary>
public sealed record UpgradeTreeSubNodeSaveData(List<int> topNodeLevelProgresses, List<int> bottomNodeLevelProgresses)
{
    public List<int> GetTargetNodeList(UpgradeTreeSubNodeDirectionType direction) =>
        direction == UpgradeTreeSubNodeDirectionType.TopNode ? topNodeLevelProgresses : bottomNodeLevelProgresses;
}
