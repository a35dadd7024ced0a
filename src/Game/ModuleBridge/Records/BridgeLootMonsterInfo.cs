namespace Wickward.Game;

public readonly record struct BridgeLootMonsterInfo(int monsterTier, int baseGoldDrop, float goldDropScalePerLevel, Vector2 targetPosition);
