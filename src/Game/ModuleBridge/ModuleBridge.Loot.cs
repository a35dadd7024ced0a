namespace Wickward.Game;

/// <summary>What falls, and what boosters make of it.</summary>
public static partial class ModuleBridge
{
    public static void LootHealing(BridgeLootHealingInfo info) => LootBridge.LootHealing(info);
    public static void LootMonster(BridgeLootMonsterInfo info) => LootBridge.LootMonster(info);
    public static void LootBreakable(BridgeLootBreakableInfo info) => LootBridge.LootBreakable(info);
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => LootBridge.LootGoldLevelReward(info);
    /// <summary>Where fallen things lie: they go with their floor.</summary>
    public static SceneObject? GetCoinLayer() => Scene.First<FloorView>()?.Object;
    public static float GetCurrentCoinScaling() => BoosterIngameBridge.GetCurrentCoinScaling();
}
