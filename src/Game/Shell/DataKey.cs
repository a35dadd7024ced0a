namespace Wickward.Game;

/// <summary>Keys of the store that are older than the features.</summary>
public static class DataKey
{
    public const string UNLOCK_SKINS = "unlock-skins", UNLOCK_WEAPONS = "unlock-weapons", EQUIPED_WEAPONS = "equiqed-weapons", USER_COIN = "user-coin",
        USER_HEART = "user-heart", USER_STAR = "user-star", SUBSCRIPTION = "subscription", REMOVE_ADS = "remove-ads", COUNT_ADS_ITEM_SHOP = "count-ads-item-shop",
        LAST_LOGIN_TIME = "last-login-time", AVAILABLE_SKIN_TO_COLLECT = "available-skin-to-collect", AVAILABLE_WEAPON_TO_COLLECT = "available-weapon-to-collect",
        AVAILABLE_COMBO_ADS_WATCHED = "available-combo-ads-watched", BOSS_COLLECTION = "boss-collection", NEW_BOSS_UNLOCK = "new-boss-unlock",
        INTRODUCED_BUTTON_KEEP_COMBO = "introduced-button-keep-combo", COUNT_NUMBER_OF_FREE_BOSS_PLAY = "count_number_of_free_boss_play",
        USER_APP_REVIEWED = "user-app-reviewed", MUSIC = "music-setting", SOUND = "sound-setting", CHEST_START_TIME = "chest-start-time",
        CHEST_COUNTDOWN_TIME = "chest-countdown-time", IDLE_CHEST_INDEX = "idle-chest-index";
}
