namespace Wickward.Game;

/// <summary>Classes and what they have learned, for everybody else.</summary>
public static class ClassBridge
{
    public static void Init(ClassConfigObject configObject)
    {
        ClassModel.Init(configObject);
        SceneNames.AddPopup(PopupType.PremiumSkin, static () => 1);
        ClassMasteryLogic.ApplyClassMasteryStats();
        var classes = configObject.statsConfig.characterClassStatConfigs.ConvertAll(static info => info.classType);
        // Of all classes.
        StartGifts.Add("rank-", [.. Enumerable.Range(0, GetClassMasteryMaxLevel() + 1)], rank =>
        {
            foreach (var classId in classes) ClassMasteryModel.UpdateTotalMasteryExp(classId, CalculateTotalExpAtLevel(rank) - GetTotalMasteryExp(classId));
        }, atOnce: true);
    }

    /// <summary>Once, however often it is called. At home only what was learned counts, in a run also who goes.</summary>
    public static void RegisterModifiers()
    {
        CharacterStatsBridge.RemoveModifierProvider(ClassModel.config.statsConfig, false);
        CharacterStatsBridge.AddModifierProvider(ClassModel.config.statsConfig, false);
        ClassMasteryLogic.ApplyClassMasteryStats();
    }

    /// <summary>What somebody would read if this class were to go next. Nobody hears of it.</summary>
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

    public static int GetCurrentClass() => ClassStatsModel.currentClass;
    public static void UpdateCurrentClass(int characterClass) => ClassStatsController.UpdateCurrentClass(characterClass);
    public static void UnlockCharacterClass(int characterClass) => ClassStatsModel.UnlockCharacterClass(characterClass);
    public static void UpdateCharacterClassWatchAdsCount(int characterClass, int count) => ClassStatsModel.UpdateCharacterClassWatchAdsCount(characterClass, count);

    public static ClassStatInfo? GetCharacterStatConfig() => ClassModel.config.statsConfig.GetCharacterClassStatConfig();
    public static ClassStatInfo? GetClassStatInfo(int classId) => ClassModel.config.statsConfig.GetClassStatInfo(classId);
    public static float GetDefaultMana() => GetCharacterStatConfig()?.defaultMP ?? 0;

    public static string GetCurrentClassSkinSkeletonName() => GetSkinSkeletonName(GetCurrentClass());
    /// <summary>Nothing for a class that does not exist.</summary>
    public static string GetSkinSkeletonName(int characterClassId) => GetClassStatInfo(characterClassId) != null ? $"class-{characterClassId}" : "";
    public static SkillUIInfo GetClassUIInfo(int classId) => GetClassStatInfo(classId) != null ? SkillUIInfo.Of("class", classId, Pictures.Find($"class-{classId}")) : default;
    public static string GetClassName(int classId) => GetClassUIInfo(classId).generalName ?? "";
    public static int GetClassWeaponId(int classId) => SelectCharacterBridge.GetWeaponId(classId);

    /// <summary>What each rank of this class teaches everybody.</summary>
    public static ClassMasteryInfo? GetMasteryInfo(int classId) => ClassModel.config.masteryConfig.masteryInfos.Find(info => info.classType == classId);
    public static int GetClassMasteryMaxLevel() => ClassModel.config.masteryConfig.masteryMaxLevel;
    public static int GetTotalMasteryExp(int classId) => ClassMasteryModel.GetTotalMasteryExp(classId);
    /// <summary>At most the highest.</summary>
    public static int GetRank(int classId) => ClassMasteryLogic.GetRank(classId);
    public static int RankWith(int exp) => ClassMasteryLogic.RankWith(exp);
    public static int ConvertExpToLevel(int exp) => ClassMasteryLogic.ConvertExpToLevel(exp);
    public static int CalculateExpAtLevel(int level) => ClassMasteryLogic.CalculateExpAtLevel(level);
    public static int CalculateTotalExpAtLevel(int level) => ClassMasteryLogic.CalculateTotalExpAtLevel(level);
    public static (string numbers, float share) TellProgress(int exp) => ClassMasteryLogic.TellProgress(exp);
    public static void ApplyMasteryExpInLevel() => ClassMasteryModel.ApplyMasteryExpInLevel();
    public static void ApplyMasterExpInLevelProgressToTotalExp(int classId) => ClassMasteryModel.ApplyMasterExpInLevelProgressToTotalExp(classId);

    public static void GainExpFromKillMonster(int monsterLevel)
    {
        var exp = ClassMasteryLogic.GetExpFromMonster(monsterLevel, GetRank(GetCurrentClass()));
        ClassMasteryModel.UpdateMasteryExpInLevel(exp);
        FloatingTextBridge.OverHero(Texts.Get("float-experience", exp), "player-exp");
    }
}
