namespace Wickward.Game;

/// <summary>What other features report, and which quests it counts for.</summary>
public static partial class QuestBridge
{
    public const string QUEST_LOGIN_ID = "login", QUEST_COLLECT_RELIC_ID = "collect-relic", QUEST_WATCH_ADS_ID = "watch-ads", QUEST_RESEARCH_ID = "research",
        QUEST_EQUIP_5_WEAPON_ID = "equip-5-weapon", QUEST_OWN_1_WEAPON_ID = "own-1-weapon";

    /// <summary>By the name that English players read.</summary>
    public static void UpdateKillMonsterQuestProgress(string monsterName) => AddWithTotal("kill-monster", InId(monsterName));

    public static void UpdateUpgradeEquipmentQuestProgress(int weaponType) => AddWithTotal("upgrade-weapon", weaponType switch
    {
        1 => "staff",
        2 => "bow",
        3 => "dagger",
        4 => "club",
        _ => "sword",
    });

    public static void UpdatePlayModeQuestProgress(int playMode) => AddWithTotal("play-mode", "campaign");
    /// <summary>Every run that has ended, however it did.</summary>
    public static void UpdateWinModeQuestProgress(int playMode) => AddWithTotal("win-mode", "campaign");
    public static void UpdateSummonWeaponQuestProgress(int amount) => QuestController.Add("summon-weapon", amount);
    public static void UpdateCollectIdleQuestProgress() => QuestController.Add("collect-idle");
    public static void UpdateWatchAdsQuestProgress() => QuestController.Add(QUEST_WATCH_ADS_ID);
    public static void UpdateCollectRelicQuestProgress() => QuestController.Add(QUEST_COLLECT_RELIC_ID);
    public static void UpdateResearchQuestProgress() => QuestController.Add(QUEST_RESEARCH_ID);

    /// <summary>Once a day.</summary>
    public static void UpdateLoginQuestProgress()
    {
        if (QuestController.Model.LastLoginTime.Date == Clock.Today) return;
        QuestController.Model.LastLoginTime = Clock.Now;
        QuestController.Add(QUEST_LOGIN_ID);
    }

    /// <summary>Five of a rarity open the next one, in their order.</summary>
    public static void UpdateEquipWeaponQuestProgress(int weaponTypeId, int rarityId) => Climb("equip", weaponTypeId, rarityId, QUEST_EQUIP_5_WEAPON_ID, 5);
    public static void UpdateOwnWeaponQuestProgress(int weaponTypeId, int rarityId) => Climb("own", weaponTypeId, rarityId, QUEST_OWN_1_WEAPON_ID, 1);

    static void Climb(string what, int weaponType, int rarity, string ladder, int needed)
    {
        QuestController.Add($"{what}-weapon-{weaponType}-{rarity}");
        var ofRarity = $"{what}-weapon-rarity-{rarity}";
        QuestController.Add(ofRarity);
        var reached = GetQuestProgress(ladder);
        if (rarity == Math.Max(1, reached) && GetQuestProgress(ofRarity) >= needed) QuestController.Add(ladder, rarity + 1 - reached);
    }

    static void AddWithTotal(string what, string which)
    {
        QuestController.Add($"{what}-{which}");
        QuestController.Add($"{what}-total");
    }

    internal static string InId(string name) => name.ToLowerInvariant().Replace(' ', '-');
}
