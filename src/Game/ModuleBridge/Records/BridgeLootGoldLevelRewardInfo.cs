namespace Wickward.Game;

public readonly record struct BridgeLootGoldLevelRewardInfo(int totalGold, Vector2 targetPosition);
