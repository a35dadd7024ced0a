namespace Wickward.Game;

/// <summary>A run in progress lies in the store in pieces of several features; here is their order.</summary>
public static partial class ModuleBridge
{
    static Signal m_saveAllSaveGameDataEvent = new();

    public static void RegisterSaveAllSaveGameDataEvent(Action function) => m_saveAllSaveGameDataEvent += function;

    public static void SaveAllSaveGameData()
    {
        m_saveAllSaveGameDataEvent.Raise();
        GameModelSaveGameController.SaveAllGameModelSaveData();
        CharacterStatsBridge.SaveGenericModifierApplied();
        TalentBridge.SaveAllTalentSaveData();
        SpellBridge.SaveAllSpellSaveData();
        WeaponBridge.SaveAllWeaponSaveData();
        RelicBridge.SaveAllRelicSaveData();
        StatusEffectBridge.SavePersistentStatusEffect();
    }

    /// <summary>Stat modifiers and statuses come back later, when the hero stands there.</summary>
    public static void ApplySaveGameDataBeforeLoadGameScene()
    {
        GameModelSaveGameController.ApplyGameModelSaveData();
        TalentBridge.ApplyTalentSaveData();
        SpellBridge.ApplySpellSaveData();
        WeaponBridge.ApplyWeaponSaveData();
        RelicBridge.ApplyRelicSaveData();
    }

    public static void AppliedGenericModifierOnContinueSaveGame()
    {
        CharacterStatsBridge.AppliedGenericModifierOnContinueSaveGame();
        MapBridge.AppliedEventGenericModifierOnContinueSaveGame();
    }

    public static void CleanAllSaveGameData()
    {
        CharacterStatsBridge.CleanGenericModifierApplied();
        RelicBridge.CLeanRelicSaveData();
        StatusEffectBridge.ClearPersistentStatusEffect();
    }
}
