namespace Wickward.Game;

/// <summary>All popups. The template of <c>RelicFound</c> is <c>popup-relic-found</c>.</summary>
public enum PopupType
{
    Pause = 1, Update = 2, RelicSelection = 4, WeaponSwitch = 5, SpellSwitch = 6, TalentSwitch = 7, Confirm = 8, RelicFound = 9,
    TraitIntroduction = 10, Revive = 11, StatInfo = 12, ContinueSaveGame = 13, ResearchUpgrade = 14, ResourceInfo = 15, EquipmentInfo = 16,
    Reward = 17, FreeReward = 18, ResourceList = 19, FeatureUnlock = 20, IdleTax = 21, BoosterIngame = 22, LuckyWheel = 23, EventRoom = 24,
    EventRoomReward = 25, Quest = 26, IdleTaxQuickClaim = 27, BonusResourceGold = 28, BonusResourceStamina = 29, BonusResourceDiamond = 30,
    SettingHome = 31, SettingLanguage = 32, GiftCode = 33, Shop = 34, EquipmentUpgrade = 35, StatDetails = 36, PrepareLevel = 37,
    ResearchUnlock = 38, ChestInfo = 40, SummonResult = 41, MergeEquipment = 42, FirstPurchase = 43, TraitBoosterIngame = 44, PremiumSkin = 45,
    UpgradeTreeNode = 100,
    /// <summary>The card of a sponsor.</summary>
    Sponsor = 101,
    /// <summary>The question whether the player wants an offer that a sponsor pays for.</summary>
    SponsorOffer = 103,
}
