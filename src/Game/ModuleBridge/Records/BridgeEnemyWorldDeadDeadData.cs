namespace Wickward.Game;

public readonly record struct BridgeEnemyWorldDeadDeadData(int enemyId, int enemyExtendId);
