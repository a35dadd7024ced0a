namespace Wickward.Game;

public static partial class QuestBridge
{
    public static void UpdatePlayModeQuestProgress(int playMode) => Unbuilt.Note("quests");
    public static void UpdateWinModeQuestProgress(int playMode) => Unbuilt.Note("quests");
    public static void UpdateKillMonsterQuestProgress(string monsterName) => Unbuilt.Note("quests");
    public static void UpdateEquipWeaponQuestProgress(int weaponTypeId, int rarityId) => Unbuilt.Note("quests");
    public static void UpdateUpgradeEquipmentQuestProgress(int weaponTypeId) => Unbuilt.Note("quests");
    public static void UpdateNotificationState() { }
    public static void UpdateSummonWeaponQuestProgress(int amount) => Unbuilt.Note("quests");
    public static void UpdateResearchQuestProgress() => Unbuilt.Note("quests");
    public static void SaveData() { }
}
