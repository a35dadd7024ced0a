namespace Wickward.Game;

/// <summary>Points on the way to the next lamp, for the lamp road's button at home.</summary>
public readonly record struct BridgeBattlePassHomeUIInfo(int lastClaimedIndexBattlePoint, int highestReachIndexBattlePoint, int currentBattlePoint, int nextIndexBattlePoint);
