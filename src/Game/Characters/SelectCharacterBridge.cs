namespace Wickward.Game;

/// <summary>Who goes into the next run. Until characters are rolled it is the Gatekeeper with his sword.</summary>
public static partial class SelectCharacterBridge
{
    public static void PlayGame()
    {
        Unbuilt.Note("character selection");
        SoundManager.PlaySound(GameConstant.AUDIO_CLICK);
        if (MapBridge.HasRunToContinue && !StartGifts.AreWanted)
        {
            MapBridge.ContinueRunner();
            ModuleBridge.PlayGameWithMaskWaitingFromHome("", null);
            return;
        }
        ModuleBridge.InitRunner();
        // What the last hero had found or lost was his.
        ModuleBridge.ClearAllRelics();
        ModuleBridge.ClearAllTrait();
        ModuleBridge.ClearAllGenericModifiers();
        InitCharacterInfo();
        StartGifts.Give();
        ModuleBridge.ApplyAllModifierProviderStats();
        ModuleBridge.PlayGameWithMaskWaitingFromHome("", null);
        QuestBridge.UpdatePlayModeQuestProgress(0);
    }

    public static void InitCharacterInfo() { }
    /// <summary>Nobody has given him a name yet.</summary>
    public static string GetCharacterSelectedName() => ClassBridge.GetClassName(0);
    public static int GetCharacterSelectedClassId() => 0;
    public static (string characterName, int classId, int weaponId) GetCharacterCompletePanelInfo() => (GetCharacterSelectedName(), 0, 0);
    public static void ResetRerollCount() { }
}
