namespace Wickward.Game;

/// <summary>Levels of the small nodes at a main node, by their place above or below it.</summary>
public sealed record ResearchSubNodeSaveData(Dictionary<int, int> upgradeProgressDic);
