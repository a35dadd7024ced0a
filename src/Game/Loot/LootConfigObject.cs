namespace Wickward.Game;

/// <summary>What falls, how often, and what it is worth.</summary>
public sealed class LootConfigObject : ConfigObject
{
    public List<LootBreakableDropInfo> breakableDropInfos = [];
    public List<LootAttackDaggerDropInfo> attackDaggerLootDropInfos = [];
    public int m_breakableBaseGoldDrop = 10;
    /// <summary>Seconds before something that just fell can be picked up: it is seen first.</summary>
    public float timeDelayToEnableClaimItem = 1;
    /// <summary>Coins in rising value.</summary>
    public List<LootGoldTypeBase> goldTypeBases = [];
    public List<LootGoldDropMonsterTierInfo> goldDropMonsterTierInfos = [];
    public List<LootChestTypeBase> chestTypeBases = [];
    public float chanceUpgradeFromBronzeToSilver = 8;
    /// <summary>Templates of the orbs, by kind.</summary>
    public List<Template> healthHealingTypeBases = [];
    public List<Template> manaHealingTypeBases = [];
    public Template? bombLootBase;
}
