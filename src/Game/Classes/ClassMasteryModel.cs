namespace Wickward.Game;

/// <summary>
/// What each class has learned. A run's part is gathered floor by floor and counts when the run is over, for the class that went.
/// </summary>
public static class ClassMasteryModel
{
    const string KEY_TOTAL_MASTERY_EXP = "class-mastery-total-mastery-exp", KEY_MASTERY_EXP_IN_LEVEL_PROGRESS = "class-mastery-exp-in-level-progress";

    static Dictionary<int, int> m_totalMasteryExpDic = [];
    static List<int> m_masteryExpInLevelProgress = [];
    /// <summary>On the floor that is being played: lost when it is broken off.</summary>
    static int m_masteryExpInLevel;

    public static void LoadData()
    {
        m_totalMasteryExpDic = ModuleDataUtils.GetDicWithConverter<int, int>(KEY_TOTAL_MASTERY_EXP);
        m_masteryExpInLevelProgress = ModuleDataUtils.GetListWithConverter<int>(KEY_MASTERY_EXP_IN_LEVEL_PROGRESS);
        m_masteryExpInLevel = 0;
    }

    public static void SaveData()
    {
        ModuleDataUtils.SetDicWithConverter(KEY_TOTAL_MASTERY_EXP, m_totalMasteryExpDic);
        ModuleDataUtils.SetListWithConverter(KEY_MASTERY_EXP_IN_LEVEL_PROGRESS, m_masteryExpInLevelProgress);
    }

    public static int GetTotalMasteryExp(int classId) => Math.Max(m_totalMasteryExpDic.GetValueOrDefault(classId), 0);

    public static void UpdateTotalMasteryExp(int classId, int exp)
    {
        m_totalMasteryExpDic[classId] = Math.Max(GetTotalMasteryExp(classId) + exp, 0);
        ClassModel.SaveData();
    }

    public static void UpdateMasteryExpInLevel(int exp) => m_masteryExpInLevel += exp;

    /// <summary>The floor is over.</summary>
    public static void ApplyMasteryExpInLevel()
    {
        PanelCompleteBridge.UpdateMasteryExpInLevelProgress(m_masteryExpInLevel);
        m_masteryExpInLevelProgress.Add(m_masteryExpInLevel);
        m_masteryExpInLevel = 0;
        ClassModel.SaveData();
    }

    /// <summary>The run is over. What was gathered is gone from the list in the same save.</summary>
    public static void ApplyMasterExpInLevelProgressToTotalExp(int classId)
    {
        var gathered = m_masteryExpInLevelProgress.Sum();
        m_masteryExpInLevelProgress.Clear();
        UpdateTotalMasteryExp(classId, gathered);
    }
}
