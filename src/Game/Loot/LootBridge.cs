namespace Wickward.Game;

/// <summary>What falls out of monsters, boxes, chests and floor rewards.</summary>
public static class LootBridge
{
    public static void Init(LootConfigObject config) => LootModel.config = config;
    public static void LootHealing(BridgeLootHealingInfo info) => LootController.LootHealing(info);
    public static void LootMonster(BridgeLootMonsterInfo info) => LootController.LootMonster(info);
    public static void LootBreakable(BridgeLootBreakableInfo info) => LootController.LootBreakable(info);
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => LootController.LootGoldLevelReward(info);
    public static void LootDaggerDrop(Vector2 targetPosition) => LootController.LootDaggerDrop(targetPosition);
}
