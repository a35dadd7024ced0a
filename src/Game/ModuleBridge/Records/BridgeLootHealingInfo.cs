namespace Wickward.Game;

/// <summary>A heart that is to drop, by its kind.</summary>
public readonly record struct BridgeLootHealingInfo(int lootType);
