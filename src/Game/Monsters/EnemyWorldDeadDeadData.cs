namespace Wickward.Game;

/// <summary>One kill: who, and on which floor of the world.</summary>
public readonly record struct EnemyWorldDeadDeadData(int enemyId, int enemyExtendId, int levelDied);
