namespace Wickward.Game;

/// <summary>Levels of what hangs on one main node, by the place in its chain.</summary>
public sealed record UpgradeTreeSubNodeSaveData(List<int> topNodeLevelProgresses, List<int> bottomNodeLevelProgresses)
{
    public List<int> GetTargetNodeList(UpgradeTreeSubNodeDirectionType direction) =>
        direction == UpgradeTreeSubNodeDirectionType.TopNode ? topNodeLevelProgresses : bottomNodeLevelProgresses;
}
