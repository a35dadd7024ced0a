namespace Wickward.Game;

/// <summary>Classes: which one is played, what it can do, and the mastery that each has learned.</summary>
public static class ClassBridge
{
    public const int CLASS_KNIGHT_ID = 0, CLASS_MAGE_ID = 1;

    public static void Init(ClassConfigObject configObject)
    {
        ClassModel.Init(configObject);
        SceneNames.AddPopup(PopupType.PremiumSkin, static () => 1);
        ClassMasteryLogic.ApplyClassMasteryStats();
        var classes = configObject.statsConfig.characterClassStatConfigs.ConvertAll(static info => info.classType);
        // "--have rank-5" gives all classes this rank of mastery.
        StartGifts.Add("rank-", [.. Enumerable.Range(0, GetClassMasteryMaxLevel() + 1)], rank =>
        {
            foreach (var classId in classes) ClassMasteryModel.UpdateTotalMasteryExp(classId, CalculateTotalExpAtLevel(rank) - GetTotalMasteryExp(classId));
        }, atOnce: true);
    }

    /// <summary>Makes the class and all mastery count for the hero's stats. Can be called again without counting twice.</summary>
    public static void RegisterModifiers()
    {
        CharacterStatsBridge.RemoveModifierProvider(ClassModel.config.statsConfig, false);
        CharacterStatsBridge.AddModifierProvider(ClassModel.config.statsConfig, false);
        ClassMasteryLogic.ApplyClassMasteryStats();
    }

    /// <summary>Reads something as if this class were played, for previews. Nothing is saved or reported.</summary>
    public static T SpeakFor<T>(int classId, Func<T> read)
    {
        var stats = ClassModel.config.statsConfig;
        stats.AskedFor = classId;
        CharacterStatsModel.CalculateAll();
        try { return read(); }
        finally
        {
            stats.AskedFor = null;
            CharacterStatsModel.CalculateAll();
        }
    }

    /// <summary>The class that is played, or that was played last.</summary>
    public static int GetCurrentClass() => ClassStatsModel.currentClass;
    /// <summary>Changes the class that is played, and with it the hero's stats.</summary>
    public static void UpdateCurrentClass(int characterClass) => ClassStatsController.UpdateCurrentClass(characterClass);
    /// <summary>Adds a class to those that were won outside of runs. <see cref="SelectCharacterBridge.UnlockClass"/> also makes it wait at home.</summary>
    public static void UnlockCharacterClass(int characterClass) => ClassStatsModel.UnlockCharacterClass(characterClass);
    /// <summary>Adds to the sponsors that were watched for a class in the fitting room.</summary>
    public static void UpdateCharacterClassWatchAdsCount(int characterClass, int count) => ClassStatsModel.UpdateCharacterClassWatchAdsCount(characterClass, count);

    /// <summary>Stats of the class that is played.</summary>
    public static ClassStatInfo? GetCharacterStatConfig() => ClassModel.config.statsConfig.GetCharacterClassStatConfig();
    public static ClassStatInfo? GetClassStatInfo(int classId) => ClassModel.config.statsConfig.GetClassStatInfo(classId);
    /// <summary>Mana with which the current class begins.</summary>
    public static float GetDefaultMana() => GetCharacterStatConfig()?.defaultMP ?? 0;

    public static string GetCurrentClassSkinSkeletonName() => GetSkinSkeletonName(GetCurrentClass());
    /// <summary>Skin of the hero's skeleton for this class; empty for one that does not exist.</summary>
    public static string GetSkinSkeletonName(int characterClassId) => GetClassStatInfo(characterClassId) != null ? $"class-{characterClassId}" : "";
    /// <summary>Name, text and sign of a class.</summary>
    public static SkillUIInfo GetClassUIInfo(int classId) => GetClassStatInfo(classId) != null ? SkillUIInfo.Of("class", classId, Pictures.Find($"class-{classId}")) : default;
    public static string GetClassName(int classId) => GetClassUIInfo(classId).generalName ?? "";
    public static int GetClassWeaponId(int classId) => SelectCharacterBridge.GetWeaponId(classId);

    /// <summary>Gains that each rank of this class adds to the hero's stats.</summary>
    public static ClassMasteryInfo? GetMasteryInfo(int classId) => ClassModel.config.masteryConfig.masteryInfos.Find(info => info.classType == classId);
    public static int GetClassMasteryMaxLevel() => ClassModel.config.masteryConfig.masteryMaxLevel;
    /// <summary>Experience of a class from all runs that have ended.</summary>
    public static int GetTotalMasteryExp(int classId) => ClassMasteryModel.GetTotalMasteryExp(classId);
    /// <summary>Rank of mastery, which has a highest one.</summary>
    public static int GetRank(int classId) => ClassMasteryLogic.GetRank(classId);
    /// <summary>Rank that this experience is worth.</summary>
    public static int RankWith(int exp) => ClassMasteryLogic.RankWith(exp);
    /// <summary>Rank that this experience would be worth if there were no highest one.</summary>
    public static int ConvertExpToLevel(int exp) => ClassMasteryLogic.ConvertExpToLevel(exp);
    /// <summary>Experience for the step to this rank.</summary>
    public static int CalculateExpAtLevel(int level) => ClassMasteryLogic.CalculateExpAtLevel(level);
    /// <summary>Experience for all steps up to this rank.</summary>
    public static int CalculateTotalExpAtLevel(int level) => ClassMasteryLogic.CalculateTotalExpAtLevel(level);
    /// <summary>Progress to the next rank as text, and as a share for bars.</summary>
    public static (string numbers, float share) TellProgress(int exp) => ClassMasteryLogic.TellProgress(exp);
    /// <summary>Keeps the experience of a floor that is over for the end of the run.</summary>
    public static void ApplyMasteryExpInLevel() => ClassMasteryModel.ApplyMasteryExpInLevel();
    /// <summary>Gives this class the experience of the run that is over.</summary>
    public static void ApplyMasterExpInLevelProgressToTotalExp(int classId) => ClassMasteryModel.ApplyMasterExpInLevelProgressToTotalExp(classId);

    /// <summary>Adds experience for a kill, and shows it above the hero.</summary>
    public static void GainExpFromKillMonster(int monsterLevel)
    {
        var exp = ClassMasteryLogic.GetExpFromMonster(monsterLevel, GetRank(GetCurrentClass()));
        ClassMasteryModel.UpdateMasteryExpInLevel(exp);
        FloatingTextBridge.OverHero(Texts.Get("float-experience", exp), "player-exp");
    }
}
