namespace Wickward.Game;

/// <summary>Things that drop, and what boosters make of them.</summary>
public static partial class ModuleBridge
{
    public static void LootHealing(BridgeLootHealingInfo info) => LootBridge.LootHealing(info);
    public static void LootMonster(BridgeLootMonsterInfo info) => LootBridge.LootMonster(info);
    public static void LootBreakable(BridgeLootBreakableInfo info) => LootBridge.LootBreakable(info);
    public static void LootGoldLevelReward(BridgeLootGoldLevelRewardInfo info) => LootBridge.LootGoldLevelReward(info);
    /// <summary>Parent for coins and other things that drop, so that they go with their floor.</summary>
    public static SceneObject? GetCoinLayer() => Scene.First<FloorView>()?.Object;
    public static float GetCurrentCoinScaling() => BoosterIngameBridge.GetCurrentCoinScaling();
}
