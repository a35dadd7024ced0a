namespace Wickward.Game;

/// <summary>The tree in the workshop: lessons that gold pays for, each with small ones above and below it.</summary>
public static class UpgradeTreeBridge
{
    const string Available = "upgrade-tree-available";
    /// <summary>How far the magnet reaches, in steps: so far and as many more as it has levels.</summary>
    const int Reach = 2;

    static readonly LevelModifiers s_stats = new(StatSource.Research);

    public static Signal changedEvent = new();

    public static void Init(UpgradeTreeConfigObject configObject)
    {
        UpgradeTreeModel.Init(configObject);
        RegisterModifiers();
        SceneNames.AddPopup(PopupType.UpgradeTreeNode, static () => UpgradeTreeModel.config.graphConfig[0]);
        // So many main nodes, with all that hangs on them.
        StartGifts.Add("tree-", [.. Enumerable.Range(0, configObject.graphConfig.Count + 1)], static mains =>
        {
            foreach (var node in UpgradeTreeModel.nodes)
                while (node.MainIndex < mains && node.Level < node.levelMax) UpgradeTreeModel.Raise(node);
            RegisterModifiers();
        }, atOnce: true);
    }

    /// <summary>At the start of the game, before each run and with every new level.</summary>
    public static void RegisterModifiers() => s_stats.Apply(UpgradeTreeModel.nodes.Select(static node => (node.Info.genericModifier, node.Level)));

    /// <summary>0 while there is no magnet.</summary>
    public static float MagnetReach
    {
        get
        {
            var level = UpgradeTreeModel.config.graphConfig.Find(static main => main.nodeType == UpgradeTreeMainFeatureNodeType.MagnetUnlock)?.Level ?? 0;
            return level > 0 ? Reach + level : 0;
        }
    }

    public static int GetCost(UpgradeTreeNodeGraphData node) => node.nodeCost * (node.Level + 1);

    public static NodeState GetState(UpgradeTreeNodeGraphData node)
    {
        if (!UpgradeTreeModel.IsMainNodeUnlocked(node.MainIndex) || !node.IsMain && UpgradeTreeModel.config.graphConfig[node.MainIndex].Level == 0) return NodeState.Locked;
        if (node.Level >= node.levelMax) return NodeState.MaxLevel;
        return ResourceBridge.GetResource(ResourceBridge.ID_GOLD) >= GetCost(node) ? NodeState.Upgradeable : NodeState.NotUpgradeable;
    }

    public static bool Upgrade(UpgradeTreeNodeGraphData node)
    {
        if (GetState(node) != NodeState.Upgradeable) return false;
        // Paid and learned within one frame, so they come into the store together.
        ResourceBridge.UsingResource(ResourceBridge.ID_GOLD, GetCost(node));
        UpgradeTreeModel.Raise(node);
        RegisterModifiers();
        CharacterStatsBridge.ReCalculateAllStats();
        changedEvent.Raise();
        UpdateNotificationState();
        return true;
    }

    /// <summary>There is news when something can be bought.</summary>
    public static void UpdateNotificationState() => NotificationBridge.UpdateReceiver(Available, UpgradeTreeModel.nodes.Exists(static node => node.State == NodeState.Upgradeable));
}
