namespace Wickward.Game;

/// <summary>A kill: which enemy, and on which floor of the world.</summary>
public readonly record struct EnemyWorldDeadDeadData(int enemyId, int enemyExtendId, int levelDied);
