namespace Wickward.Game;

/// <summary>
/// The order in which the features start. A feature may read what an earlier one has set up: the stats come before traits, the items before
/// the player's resources.
/// </summary>
public static class StartUpTable
{
    public static IReadOnlyList<StartUpRow> Rows { get; } =
    [
        new(nameof(GameAssetManager)), new(nameof(NotificationBridge)), new(nameof(MapBridge)), new(nameof(CharacterStatsBridge)),
        new(nameof(WeaponBridge)), new(nameof(SpellBridge)), new(nameof(TalentBridge)), new(nameof(LootBridge)), new(nameof(StatusEffectBridge)),
        new(nameof(ClassBridge)), new("UpgradeModel"), new(nameof(UpgradeTreeBridge)), new(nameof(ResearchBridge)), new(nameof(BattlePassBridge)),
        new("GrowthFundModel"), new("TraitModel"), new("RelicModel"), new(nameof(ItemBridge)), new(nameof(ResourceBridge)),
        new(nameof(EquipmentBridge)), new("RewardBridge"), new(nameof(EnemyBridge)), new(nameof(PanelCompleteBridge)), new(nameof(PanelHomeBridge)),
        new(nameof(FloatingTextBridge)), new(nameof(BoosterIngameBridge)), new("SettingHomeModel"), new("CutSceneBridge"), new(nameof(FreeRewardBridge)),
        new("FeatureBride"), new(nameof(LuckyWheelBridge)), new(nameof(IdleTaxBridge)), new(nameof(BonusResourceBridge)), new(nameof(QuestBridge)),
        new(nameof(ShopBridge)), new(nameof(UnlockTutorialBridge)), new(nameof(MerchantBridge)), new(nameof(FirstPurchaseBridge)), new(nameof(AdsDynamicBridge)),
        new(nameof(SelectCharacterBridge)),
    ];
}
