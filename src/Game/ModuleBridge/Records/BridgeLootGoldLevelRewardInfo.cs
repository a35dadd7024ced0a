namespace Wickward.Game;

/// <summary>Gold that a floor's reward drops at a place.</summary>
public readonly record struct BridgeLootGoldLevelRewardInfo(int totalGold, Vector2 targetPosition);
