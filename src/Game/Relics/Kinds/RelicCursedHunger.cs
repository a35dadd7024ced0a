namespace Wickward.Game;

/// <summary>Curse that orbs lift, of whatever kind.</summary>
public sealed class RelicCursedHunger : RelicCursedObject
{
    protected override void OnCurse() => LootController.lootHealingEvent += OnLootHealing;

    void OnLootHealing(BridgeLootHealingInfo info) => Count();
}
