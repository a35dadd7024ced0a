namespace Wickward.Game;

public readonly record struct BridgeBattlePassHomeUIInfo(int lastClaimedIndexBattlePoint, int highestReachIndexBattlePoint, int currentBattlePoint, int nextIndexBattlePoint);
