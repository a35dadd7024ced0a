namespace Wickward.Game;

/// <summary>A monster that was slain, for the list at the end of a run.</summary>
public readonly record struct BridgeEnemyWorldDeadDeadData(int enemyId, int enemyExtendId);
