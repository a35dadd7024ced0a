namespace Wickward.Game;

/// <summary>Announces what should drop, and that an orb was taken.</summary>
public static class LootController
{
    public static event Action<BridgeLootHealingInfo>? lootHealingEvent;
    public static event Action<BridgeLootMonsterInfo>? lootMonsterEvent;
    public static event Action<BridgeLootChestInfo>? lootChestEvent;
    public static event Action<BridgeLootBreakableInfo>? lootBreakableEvent;
    public static event Action<BridgeLootGoldLevelRewardInfo>? lootGoldLevelRewardEvent;
    public static event Action<Vector2>? lootDaggerDropEvent;

    public static void LootHealing(BridgeLootHealingInfo info) => Events.Raise(lootHealingEvent, info);
    public static void LootMonster(BridgeLootMonsterInfo info) => Events.Raise(lootMonsterEvent, info);
    public static void LootChest(BridgeLootChestInfo info) => Events.Raise(lootChestEvent, info);
    public static void LootBreakable(BridgeLootBreakableInfo info) => Events.Raise(lootBreakableEvent, info);
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => Events.Raise(lootGoldLevelRewardEvent, info);
    public static void LootDaggerDrop(Vector2 targetPosition) => Events.Raise(lootDaggerDropEvent, targetPosition);
}
