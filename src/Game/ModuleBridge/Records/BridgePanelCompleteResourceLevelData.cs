namespace Wickward.Game;

public readonly record struct BridgePanelCompleteResourceLevelData(int gold, int soul);
