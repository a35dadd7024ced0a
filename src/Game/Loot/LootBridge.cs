namespace Wickward.Game;

/// <summary>What falls out of monsters, boxes and floor rewards.</summary>
public static partial class LootBridge
{
    public static event Action<BridgeLootHealingInfo>? lootHealingEvent;
    public static event Action<BridgeLootMonsterInfo>? lootMonsterEvent;
    public static event Action<BridgeLootBreakableInfo>? lootBreakableEvent;
    public static event Action<BridgeLootGoldLevelRewardInfo>? lootGoldLevelRewardEvent;

    public static void LootHealing(BridgeLootHealingInfo info) => Events.Raise(lootHealingEvent, info);
    public static void LootMonster(BridgeLootMonsterInfo info) => Events.Raise(lootMonsterEvent, info);
    public static void LootBreakable(BridgeLootBreakableInfo info) => Events.Raise(lootBreakableEvent, info);
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => Events.Raise(lootGoldLevelRewardEvent, info);
}
