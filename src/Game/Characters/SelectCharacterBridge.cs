namespace Wickward.Game;

/// <summary>Who goes into the next run, and the door into it.</summary>
public static class SelectCharacterBridge
{
    public const string TRAIT_ANTIQUE = "trait-antique";

    public static void Init(SelectCharacterConfigObject configObject)
    {
        SelectCharacterModel.Init(configObject);
        // Before all else that he is given: a class brings its own things along.
        StartGifts.Add("class-", GetAllClasses(), static classId => SelectCharacterLogic.SelectThisCharacterToPlay(SelectCharacterLogic.GetQuickStart(classId)), first: true);
    }

    /// <summary>At once, with nobody special.</summary>
    public static void PlayGame()
    {
        if (MapBridge.HasRunToContinue && !StartGifts.AreWanted && MapBridge.ContinueRunner())
        {
            SoundManager.PlaySound(GameConstant.AUDIO_CLICK);
            Travel.FromHomeIntoRun("", null);
        }
        else PlayGame(SelectCharacterLogic.GetQuickStart(ClassBridge.GetCurrentClass()));
    }

    public static void PlayGame(SelectCharacterOptionSaveData character)
    {
        SoundManager.PlaySound(GameConstant.AUDIO_CLICK);
        SelectCharacterLogic.ClearLastCharacter();
        SelectCharacterLogic.SelectThisCharacterToPlay(character);
        MapBridge.InitRunner();
        StartGifts.Give();
        EarnedStats.Apply();
        // From now on it can be broken off.
        SavedRun.Save();
        Travel.FromHomeIntoRun("", null);
        QuestBridge.UpdatePlayModeQuestProgress(0);
    }

    /// <summary>In the player's language.</summary>
    public static string GetCharacterSelectedName() => SelectCharacterNames.Show(SelectCharacterModel.characterSelected.characterName);
    public static int GetCharacterSelectedClassId() => SelectCharacterModel.characterSelected.classId;
    public static (string[] traitIds, string traitRelicId) GetCharacterSelectedTraitIds() => (SelectCharacterModel.characterSelected.traitIds, SelectCharacterModel.characterSelected.traitRelicId);
    public static (string characterName, int classId, int weaponId) GetCharacterCompletePanelInfo() =>
        (GetCharacterSelectedName(), GetCharacterSelectedClassId(), SelectCharacterModel.characterSelected.weaponId);

    /// <summary>For the log: class, weapon and talent of who goes.</summary>
    public static (string, object)[] ReportCharacterSelected() => SelectCharacterDetails.Report(SelectCharacterModel.characterSelected);

    /// <summary>Classes that are the player's own.</summary>
    public static List<int> GetClassPool() => SelectCharacterModel.config.ClassPool;
    public static bool IsClassMine(int classId) => SelectCharacterModel.config.GetClass(classId) is { IsMine: true };
    public static List<int> GetAllClasses() => SelectCharacterModel.config.characterClassBaseTypes.ConvertAll(static type => type.id);
    /// <summary>Won outside of a run: somebody of this class is among those who wait next.</summary>
    public static void UnlockClass(int classId)
    {
        ClassBridge.UnlockCharacterClass(classId);
        SelectCharacterModel.LetOthersWait();
    }

    /// <summary>The class comes when this world is won; 0 = it was there from the start.</summary>
    public static int GetUnlockWorld(int classId) => SelectCharacterModel.config.GetClass(classId)?.unlockCondition.highestCompletedWorldIndex ?? 0;
    /// <summary>-1 for a class that does not exist.</summary>
    public static int GetWeaponId(int classId) => SelectCharacterModel.config.GetClass(classId)?.weaponType ?? -1;

    /// <summary>As many as research gives, for each run anew.</summary>
    public static void ResetRerollCount() =>
        SelectCharacterModel.ForceValueFreeRerollCount(Math.Max(SelectCharacterModel.GetFreeReRollCount(), ResearchBridge.GetFeatureUnlockedLevel(ResearchUnlockFeatureType.FreeCharacterReroll2)));
}
