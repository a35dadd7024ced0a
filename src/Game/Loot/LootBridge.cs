namespace Wickward.Game;

/// <summary>What falls out of monsters, boxes, chests and floor rewards.</summary>
public static class LootBridge
{
    public static void Init(LootConfigObject config) => LootModel.config = config;
    /// <summary>Reports that the hero took an orb.</summary>
    public static void LootHealing(BridgeLootHealingInfo info) => LootController.LootHealing(info);
    /// <summary>Lets the loot of a killed monster burst out.</summary>
    public static void LootMonster(BridgeLootMonsterInfo info) => LootController.LootMonster(info);
    /// <summary>Lets the loot of a broken thing burst out.</summary>
    public static void LootBreakable(BridgeLootBreakableInfo info) => LootController.LootBreakable(info);
    /// <summary>Lets the gold of a floor's reward burst out.</summary>
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => LootController.LootGoldLevelReward(info);
    /// <summary>Lets something burst out for a kill with the daggers that bring loot.</summary>
    public static void LootDaggerDrop(Vector2 targetPosition) => LootController.LootDaggerDrop(targetPosition);
}
