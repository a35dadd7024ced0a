namespace Wickward.Game;

/// <summary>A slain monster that is to drop gold.</summary>
public readonly record struct BridgeLootMonsterInfo(int monsterTier, int baseGoldDrop, float goldDropScalePerLevel, Vector2 targetPosition);
