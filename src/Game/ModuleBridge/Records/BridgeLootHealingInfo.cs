namespace Wickward.Game;

public readonly record struct BridgeLootHealingInfo(int lootType);
