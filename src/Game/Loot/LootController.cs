namespace Wickward.Game;

/// <summary>Announces what should drop, and that an orb was taken.</summary>
public static class LootController
{
    public static Signal<BridgeLootHealingInfo> lootHealingEvent = new();
    public static Signal<BridgeLootMonsterInfo> lootMonsterEvent = new();
    public static Signal<BridgeLootChestInfo> lootChestEvent = new();
    public static Signal<BridgeLootBreakableInfo> lootBreakableEvent = new();
    public static Signal<BridgeLootGoldLevelRewardInfo> lootGoldLevelRewardEvent = new();
    public static Signal<Vector2> lootDaggerDropEvent = new();

    public static void LootHealing(BridgeLootHealingInfo info) => lootHealingEvent.Raise(info);
    public static void LootMonster(BridgeLootMonsterInfo info) => lootMonsterEvent.Raise(info);
    public static void LootChest(BridgeLootChestInfo info) => lootChestEvent.Raise(info);
    public static void LootBreakable(BridgeLootBreakableInfo info) => lootBreakableEvent.Raise(info);
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => lootGoldLevelRewardEvent.Raise(info);
    public static void LootDaggerDrop(Vector2 targetPosition) => lootDaggerDropEvent.Raise(targetPosition);
}
