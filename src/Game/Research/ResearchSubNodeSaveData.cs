namespace Wickward.Game;

/// <summary>Levels of what hangs on one main node, by its place.</summary>
public sealed record ResearchSubNodeSaveData(Dictionary<int, int> upgradeProgressDic);
