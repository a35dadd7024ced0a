namespace Wickward.Game;

/// <summary>Levels of the tree as they are saved. A main node is unlocked when it has an entry, and learned when its level is above 0.</summary>
public static class UpgradeTreeModel
{
    const string KEY_MAIN_NODE_LEVEL_PROGRESS = "upgrade-tree-main-node-level-progress", KEY_SUB_NODE_LEVEL_PROGRESS = "upgrade-tree-sub-node-level-progress";

    static Dictionary<int, int> m_mainNodeLevelProgresses = [];
    static Dictionary<int, UpgradeTreeSubNodeSaveData> m_subNodeLevelProgresses = [];

    public static UpgradeTreeConfigObject config { get; private set; } = new();
    /// <summary>All nodes of the tree, main and small.</summary>
    public static List<UpgradeTreeNodeGraphData> nodes { get; } = [];

    public static void Init(UpgradeTreeConfigObject configObject)
    {
        config = configObject;
        nodes.Clear();
        for (var i = 0; i < config.graphConfig.Count; i++)
        {
            var main = config.graphConfig[i];
            main.MainIndex = i;
            nodes.Add(main);
            AddChain(main.topLine, i, UpgradeTreeSubNodeDirectionType.TopNode);
            AddChain(main.bottomLine, i, UpgradeTreeSubNodeDirectionType.BottomNode);
        }
        m_mainNodeLevelProgresses = ModuleDataUtils.GetDicWithConverter<int, int>(KEY_MAIN_NODE_LEVEL_PROGRESS);
        m_subNodeLevelProgresses = ModuleDataUtils.GetDicWithConverter<int, UpgradeTreeSubNodeSaveData>(KEY_SUB_NODE_LEVEL_PROGRESS);
        m_mainNodeLevelProgresses.TryAdd(0, 0);
    }

    static void AddChain(UpgradeTreeSubNodeGraphData? node, int mainIndex, UpgradeTreeSubNodeDirectionType direction)
    {
        for (var i = 0; node != null; i++, node = node.nextNode)
        {
            (node.MainIndex, node.Direction, node.Index) = (mainIndex, direction, i);
            nodes.Add(node);
        }
    }

    static void SaveData()
    {
        ModuleDataUtils.SetDicWithConverter(KEY_MAIN_NODE_LEVEL_PROGRESS, m_mainNodeLevelProgresses);
        ModuleDataUtils.SetDicWithConverter(KEY_SUB_NODE_LEVEL_PROGRESS, m_subNodeLevelProgresses);
        Store.Save();
    }

    public static bool IsMainNodeUnlocked(int nodeIndex) => m_mainNodeLevelProgresses.ContainsKey(nodeIndex);

    /// <summary>Level of a node, never above its highest, whatever was saved.</summary>
    public static int GetLevel(UpgradeTreeNodeGraphData node)
    {
        var level = m_mainNodeLevelProgresses.GetValueOrDefault(node.MainIndex);
        if (node is UpgradeTreeSubNodeGraphData sub) level = level > 0 ? m_subNodeLevelProgresses.GetValueOrDefault(node.MainIndex)?.GetTargetNodeList(sub.Direction).ElementAtOrDefault(sub.Index) ?? 0 : 0;
        return Math.Clamp(level, 0, node.levelMax);
    }

    /// <summary>Adds a level and saves. The first level of a main node unlocks the next one.</summary>
    public static void Raise(UpgradeTreeNodeGraphData node)
    {
        var level = Math.Min(GetLevel(node) + 1, node.levelMax);
        if (node is UpgradeTreeSubNodeGraphData sub)
        {
            if (!m_subNodeLevelProgresses.TryGetValue(node.MainIndex, out var kept)) m_subNodeLevelProgresses[node.MainIndex] = kept = new([], []);
            var chain = kept.GetTargetNodeList(sub.Direction);
            while (chain.Count <= sub.Index) chain.Add(0);
            chain[sub.Index] = level;
        }
        else
        {
            m_mainNodeLevelProgresses[node.MainIndex] = level;
            m_mainNodeLevelProgresses.TryAdd(node.MainIndex + 1, 0);
        }
        SaveData();
    }
}
