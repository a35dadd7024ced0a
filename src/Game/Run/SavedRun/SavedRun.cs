namespace Wickward.Game;

/// <summary>A run in progress lies in the store in pieces of several features; here is their order.</summary>
public static class SavedRun
{
    /// <summary>Whoever still holds something that belongs to the run hands it over now.</summary>
    public static Signal savingEvent = new();

    public static void Save()
    {
        savingEvent.Raise();
        GameModelSaveGameController.SaveAllGameModelSaveData();
        CharacterStatsBridge.SaveGenericModifierApplied();
        TalentBridge.SaveAllTalentSaveData();
        SpellBridge.SaveAllSpellSaveData();
        WeaponBridge.SaveAllWeaponSaveData();
        RelicBridge.SaveAllRelicSaveData();
        StatusEffectBridge.SavePersistentStatusEffect();
    }

    /// <summary>What changed the hero's stats for the rest of the run, before they are reckoned.</summary>
    public static void RestoreStats()
    {
        CharacterStatsBridge.AppliedGenericModifierOnContinueSaveGame();
        MapBridge.AppliedEventGenericModifierOnContinueSaveGame();
    }

    /// <summary>What he has and how he is. His statuses come back later, when he stands there.</summary>
    public static void RestoreHero()
    {
        GameModelSaveGameController.ApplyGameModelSaveData();
        TalentBridge.ApplyTalentSaveData();
        SpellBridge.ApplySpellSaveData();
        WeaponBridge.ApplyWeaponSaveData();
        RelicBridge.ApplyRelicSaveData();
    }

    public static void Forget()
    {
        CharacterStatsBridge.CleanGenericModifierApplied();
        RelicBridge.CLeanRelicSaveData();
        StatusEffectBridge.ClearPersistentStatusEffect();
    }
}
