namespace Wickward.Game;

/// <summary>Offers for which a sponsor is watched.</summary>
public static class AdsRewardPlacement
{
    public const string INGAME_SKIP_LEVEL = "ingame_skip_level";
    public const string CUTSCENE_BOARD_BUTTON_ADS = "cutscene_board_button_ads";
    public const string INGAME_LIVE = "ingame-live";
    public const string INGAME_COIN = "ingame-coin";
    public const string INGAME_MAGNET = "ingame-magnet";
    public const string INGAME_X4_SIZE = "ingame-x4-size";
    public const string INGAME_COIN_TELEPORT = "ingame_coin_teleport";
    public const string INGAME_GOLD_POTION = "ingame_gold_potion";
    public const string REROLL_CHARACTER = "reroll_character";
    public const string REROLL_RELICS = "reroll_relics";
    public const string SPECIAL_RELIC = "special_relic";
    public const string CLAIM_ALL_RELICS = "claim_all_relics";
    public const string X2_REWARD = "x2_reward";
    public const string BOOSTER_INGAME = "booster_ingame";
    public const string REVIVE = "revive";
    public const string RESEARCH = "research";
    public const string BOOSTER = "booster";
    public const string REROLL_BOOSTER = "reroll_booster";
    public const string SKIN_COMBO = "skin_combo";
}
