using System.Globalization;

namespace Wickward.Game;

/// <summary>Saved values of the older mode: coins, hearts, skins. They are kept as they were; today's resources are in ResourceModel.</summary>
public static partial class MainModel
{
    const string Date = "MM/dd/yyyy";

    public static bool configLoaded, readyToCheckInternet, isTablet, inCutscene, hasBonusLevelCoin, subscription, buttonKeepSkinIntroduced, hasNewSkin, hasNewWeapon;
    public static int totalCoin, totalHeart, totalStar, availableComboAdsWatched;
    public static string availableSkinToUnlock = "", availableWeaponToUnlock = "", newBossUnlock = "";
    public static List<string> unlockedSkins = [], unlockedWeapons = [], equipedWeapons = [], bossCollection = [];
    public static Dictionary<string, int> countAdsItemShop = [], countNumberOfFreeBossPlay = [];
    static bool m_removeAds;

    public static bool removeAds { get => m_removeAds || subscription; set => m_removeAds = value; }

    /// <summary>Loads all values and writes them back at once, so that every save holds all keys.</summary>
    public static void LoadConfig(string store)
    {
        configLoaded = true;
        LoadUserInfo();
        SaveAllInfo();
    }

    public static void LoadUserInfo()
    {
        unlockedSkins = KeyValueExtension.GetListString(DataKey.UNLOCK_SKINS, GameConstant.DEFAULT_SKIN);
        unlockedWeapons = KeyValueExtension.GetListString(DataKey.UNLOCK_WEAPONS, GameConstant.DEFAULT_WEAPON);
        equipedWeapons = KeyValueExtension.GetListString(DataKey.EQUIPED_WEAPONS, GameConstant.DEFAULT_EQUIPED_WEAPON);
        availableSkinToUnlock = Store.GetText(DataKey.AVAILABLE_SKIN_TO_COLLECT);
        availableWeaponToUnlock = Store.GetText(DataKey.AVAILABLE_WEAPON_TO_COLLECT);
        availableComboAdsWatched = Store.GetInt(DataKey.AVAILABLE_COMBO_ADS_WATCHED);
        bossCollection = Store.GetText(DataKey.BOSS_COLLECTION) == "" ? [] : KeyValueExtension.GetListString(DataKey.BOSS_COLLECTION);
        newBossUnlock = Store.GetText(DataKey.NEW_BOSS_UNLOCK);
        totalHeart = Store.GetInt(DataKey.USER_HEART, 3);
        totalCoin = Store.GetInt(DataKey.USER_COIN);
        totalStar = Store.GetInt(DataKey.USER_STAR);
        countAdsItemShop = KeyValueExtension.GetDictionary(DataKey.COUNT_ADS_ITEM_SHOP);
        subscription = Store.GetInt(DataKey.SUBSCRIPTION) == 1;
        m_removeAds = Store.GetInt(DataKey.REMOVE_ADS) == 1;
        buttonKeepSkinIntroduced = Store.GetInt(DataKey.INTRODUCED_BUTTON_KEEP_COMBO) == 1;
        countNumberOfFreeBossPlay = KeyValueExtension.GetDictionary(DataKey.COUNT_NUMBER_OF_FREE_BOSS_PLAY);
    }

    public static void SaveAllInfo()
    {
        KeyValueExtension.SetListString(DataKey.UNLOCK_SKINS, unlockedSkins);
        KeyValueExtension.SetListString(DataKey.UNLOCK_WEAPONS, unlockedWeapons);
        KeyValueExtension.SetListString(DataKey.EQUIPED_WEAPONS, equipedWeapons);
        Store.SetText(DataKey.AVAILABLE_SKIN_TO_COLLECT, availableSkinToUnlock);
        Store.SetText(DataKey.AVAILABLE_WEAPON_TO_COLLECT, availableWeaponToUnlock);
        Store.SetInt(DataKey.AVAILABLE_COMBO_ADS_WATCHED, availableComboAdsWatched);
        KeyValueExtension.SetListString(DataKey.BOSS_COLLECTION, bossCollection);
        Store.SetText(DataKey.NEW_BOSS_UNLOCK, newBossUnlock);
        Store.SetInt(DataKey.USER_HEART, totalHeart);
        Store.SetInt(DataKey.USER_COIN, totalCoin);
        Store.SetInt(DataKey.USER_STAR, totalStar);
        KeyValueExtension.SetDictionary(DataKey.COUNT_ADS_ITEM_SHOP, countAdsItemShop);
        Store.SetInt(DataKey.SUBSCRIPTION, subscription ? 1 : 0);
        Store.SetInt(DataKey.REMOVE_ADS, m_removeAds ? 1 : 0);
        Store.SetInt(DataKey.INTRODUCED_BUTTON_KEEP_COMBO, buttonKeepSkinIntroduced ? 1 : 0);
        KeyValueExtension.SetDictionary(DataKey.COUNT_NUMBER_OF_FREE_BOSS_PLAY, countNumberOfFreeBossPlay);
        Store.Save();
    }

    public static void UpdateHeart(int heart)
    {
        totalHeart += heart;
        SaveAllInfo();
    }

    public static void UpdateTotalCoin(int coin)
    {
        totalCoin += coin;
        SaveAllInfo();
    }

    public static void UpdateTotalStar(int star)
    {
        totalStar += star;
        SaveAllInfo();
    }

    public static void SaveLoginTime()
    {
        Store.SetText(DataKey.LAST_LOGIN_TIME, Clock.Now.ToString(Date, CultureInfo.InvariantCulture));
        Store.Save();
    }

    /// <summary>True when the last visit was on another day. The first call of a new player only sets the date.</summary>
    public static bool IsFirstLoginOfDate()
    {
        if (DateTime.TryParseExact(Store.GetText(DataKey.LAST_LOGIN_TIME), Date, CultureInfo.InvariantCulture, DateTimeStyles.None, out var last)) return last != Clock.Today;
        SaveLoginTime();
        return false;
    }
}
