namespace Wickward.Game;

/// <summary>Experience of each class. A run's part is gathered floor by floor, and goes to the class that was played when the run is over.</summary>
public static class ClassMasteryModel
{
    const string KEY_TOTAL_MASTERY_EXP = "class-mastery-total-mastery-exp", KEY_MASTERY_EXP_IN_LEVEL_PROGRESS = "class-mastery-exp-in-level-progress";

    static Dictionary<int, int> m_totalMasteryExpDic = [];
    static List<int> m_masteryExpInLevelProgress = [];
    /// <summary>Experience on the current floor, lost when the floor is broken off.</summary>
    static int m_masteryExpInLevel;

    public static void LoadData()
    {
        m_totalMasteryExpDic = ModuleDataUtils.GetDicWithConverter<int, int>(KEY_TOTAL_MASTERY_EXP);
        m_masteryExpInLevelProgress = ModuleDataUtils.GetListWithConverter<int>(KEY_MASTERY_EXP_IN_LEVEL_PROGRESS);
        m_masteryExpInLevel = 0;
        if (m_totalMasteryExpDic.Count > 0) return;
        // The two classes with which everybody begins.
        m_totalMasteryExpDic = new() { [ClassBridge.CLASS_KNIGHT_ID] = 0, [ClassBridge.CLASS_MAGE_ID] = 0 };
        ClassModel.SaveData();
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

    /// <summary>Adds the current floor to the run, after each floor.</summary>
    public static void ApplyMasteryExpInLevel()
    {
        PanelCompleteBridge.UpdateMasteryExpInLevelProgress(m_masteryExpInLevel);
        m_masteryExpInLevelProgress.Add(m_masteryExpInLevel);
        m_masteryExpInLevel = 0;
        ClassModel.SaveData();
    }

    /// <summary>Gives a class the run's experience. Both are saved together, so that nothing counts twice.</summary>
    public static void ApplyMasterExpInLevelProgressToTotalExp(int classId)
    {
        var gathered = m_masteryExpInLevelProgress.Sum();
        m_masteryExpInLevelProgress.Clear();
        UpdateTotalMasteryExp(classId, gathered);
    }
}
