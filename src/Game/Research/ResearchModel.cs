namespace Wickward.Game;

/// <summary>Levels of research as they are saved. A main node is unlocked when it has an entry, and found out when its level is above 0.</summary>
public static class ResearchModel
{
    const string KEY_MAIN_NODE_LEVEL_PROGRESS = "research-main-node-level-progress", KEY_SUB_NODE_LEVEL_PROGRESS = "research-sub-node-level-progress",
        SponsorDay = "research-sponsor-day";
    /// <summary>Number of main nodes that bring the dash and the spells.</summary>
    public const int FirstMoves = 2;

    static Dictionary<int, int> m_mainNodeLevelProgresses = [];
    static Dictionary<int, ResearchSubNodeSaveData> m_subNodeLevelProgresses = [];

    public static ResearchConfigObject config { get; private set; } = new();

    public static void Init(ResearchConfigObject configObject)
    {
        config = configObject;
        var isNew = !Store.Has(KEY_MAIN_NODE_LEVEL_PROGRESS);
        m_mainNodeLevelProgresses = ModuleDataUtils.GetDicWithConverter<int, int>(KEY_MAIN_NODE_LEVEL_PROGRESS);
        m_subNodeLevelProgresses = ModuleDataUtils.GetDicWithConverter<int, ResearchSubNodeSaveData>(KEY_SUB_NODE_LEVEL_PROGRESS);
        m_mainNodeLevelProgresses.TryAdd(1, 0);
        // This version may have more nodes than the one that saved.
        foreach (var node in config.Mains) OpenNext(node);
        if (!isNew) return;
        // Saves from before there was research could dash and cast from the first step, and keep both.
        if (PanelCompleteModel.HasPlayed || GameModelSaveGameController.HasSavedRun) FindOut(FirstMoves);
        else SaveData();
    }

    static void SaveData()
    {
        ModuleDataUtils.SetDicWithConverter(KEY_MAIN_NODE_LEVEL_PROGRESS, m_mainNodeLevelProgresses);
        ModuleDataUtils.SetDicWithConverter(KEY_SUB_NODE_LEVEL_PROGRESS, m_subNodeLevelProgresses);
        Store.Save();
    }

    public static bool IsMainNodeUnlocked(int mainOrder) => m_mainNodeLevelProgresses.ContainsKey(mainOrder);

    /// <summary>Level of a node, never above its highest, whatever was saved.</summary>
    public static int GetLevel(ResearchData node)
    {
        if (!m_mainNodeLevelProgresses.TryGetValue(node.mainOrder, out var level)) return 0;
        if (!node.IsMain) level = m_subNodeLevelProgresses.GetValueOrDefault(node.mainOrder)?.upgradeProgressDic.GetValueOrDefault(node.subOrder) ?? 0;
        return Math.Clamp(level, 0, node.maxLevel);
    }

    public static int GetHighestMainNodeUnlocked() => m_mainNodeLevelProgresses.Keys.Max();

    public static void Raise(ResearchData node)
    {
        var level = GetLevel(node) + 1;
        if (node.IsMain)
        {
            m_mainNodeLevelProgresses[node.mainOrder] = level;
            OpenNext(node);
        }
        else
        {
            if (!m_subNodeLevelProgresses.TryGetValue(node.mainOrder, out var kept)) m_subNodeLevelProgresses[node.mainOrder] = kept = new([]);
            kept.upgradeProgressDic[node.subOrder] = level;
        }
        SaveData();
    }

    static void OpenNext(ResearchData main)
    {
        if (GetLevel(main) > 0) m_mainNodeLevelProgresses.TryAdd(config.After(main.mainOrder)?.mainOrder ?? main.mainOrder + 1, 0);
    }

    /// <summary>Gives the first so many main nodes.</summary>
    public static void FindOut(int mainNodes)
    {
        foreach (var node in config.Mains.Take(mainNodes))
            if (GetLevel(node) == 0) Raise(node);
    }

    /// <summary>True while today's sponsor for research was not watched.</summary>
    public static bool hasSponsorToday
    {
        get => Store.GetInt(SponsorDay) != Today;
        set => Store.SetInt(SponsorDay, value ? 0 : Today);
    }

    static int Today => DateOnly.FromDateTime(Clock.Today).DayNumber;

    public static void UnlockAllMainNode()
    {
        foreach (var node in config.researchDatas) m_mainNodeLevelProgresses.TryAdd(node.mainOrder, 0);
        SaveData();
    }
}
