namespace Wickward.Game;

/// <summary>What other features report, and which quests it counts for.</summary>
public static partial class QuestBridge
{
    public const string QUEST_LOGIN_ID = "login", QUEST_COLLECT_RELIC_ID = "collect-relic", QUEST_WATCH_ADS_ID = "watch-ads", QUEST_RESEARCH_ID = "research",
        QUEST_EQUIP_5_WEAPON_ID = "equip-5-weapon", QUEST_OWN_1_WEAPON_ID = "own-1-weapon",
        QUEST_WIN_ID = "win-run";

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
    /// <summary>Runs that were won, however many stars they brought.</summary>
    public static void UpdateWonRunQuestProgress() => QuestController.Add(QUEST_WIN_ID);
    public static void UpdateSummonWeaponQuestProgress(int amount) => QuestController.Add("summon-weapon", amount);
    public static void UpdateCollectIdleQuestProgress() => QuestController.Add("collect-idle");
    public static void UpdateWatchAdsQuestProgress() => QuestController.Add(QUEST_WATCH_ADS_ID);
    public static void UpdateCollectRelicQuestProgress() => QuestController.Add(QUEST_COLLECT_RELIC_ID);
    public static void UpdateResearchQuestProgress() => QuestController.Add(QUEST_RESEARCH_ID);

    /// <summary>Once a day. The date is written at once: a computer that forgets what day it is goes on from there.</summary>
    public static void UpdateLoginQuestProgress()
    {
        if (QuestController.Model.LastLoginTime.Date == Clock.Today) return;
        QuestController.Model.LastLoginTime = Clock.Now;
        QuestController.Add(QUEST_LOGIN_ID);
        SaveData();
    }

    /// <summary>Worn five times, a rarity is reached, and with it all that are plainer.</summary>
    public static void UpdateEquipWeaponQuestProgress(int weaponTypeId, int rarityId)
    {
        if (Count("equip", weaponTypeId, rarityId) >= 5) Reach(QUEST_EQUIP_5_WEAPON_ID, rarityId);
    }

    /// <summary>Whoever owns one piece has reached its rarity, and with it all that are plainer.</summary>
    public static void UpdateOwnWeaponQuestProgress(int weaponTypeId, int rarityId)
    {
        Count("own", weaponTypeId, rarityId);
        Reach(QUEST_OWN_1_WEAPON_ID, rarityId);
    }

    static int Count(string what, int weaponType, int rarity)
    {
        QuestController.Add($"{what}-weapon-{weaponType}-{rarity}");
        QuestController.Add($"{what}-weapon-rarity-{rarity}");
        return GetQuestProgress($"{what}-weapon-rarity-{rarity}");
    }

    /// <summary>The number of these lists is one above the rarity. Common pieces are no step: everybody begins with them.</summary>
    internal static void Reach(string ladder, int rarity)
    {
        if (rarity > 0 && rarity + 1 - GetQuestProgress(ladder) is > 0 and var more) QuestController.Add(ladder, more);
    }

    static void AddWithTotal(string what, string which)
    {
        QuestController.Add($"{what}-{which}");
        QuestController.Add($"{what}-total");
    }

    /// <summary>A name as the ids of wishes write it: "Toll Guard" is "toll-guard".</summary>
    public static string InId(string name) => name.ToLowerInvariant().Replace(' ', '-');
}
