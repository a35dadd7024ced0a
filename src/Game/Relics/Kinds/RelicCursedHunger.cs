namespace Wickward.Game;

/// <summary>Lifted by orbs, of whatever kind.</summary>
public sealed class RelicCursedHunger : RelicCursedObject
{
    protected override void OnCurse() => LootController.lootHealingEvent += OnLootHealing;

    void OnLootHealing(BridgeLootHealingInfo info) => Count();
}
