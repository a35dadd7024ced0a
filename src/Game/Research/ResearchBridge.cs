namespace Wickward.Game;

/// <summary>What stars and gold find out between runs: new ways to move, and small shares of many stats.</summary>
public static partial class ResearchBridge
{
    const string S_RESEARCH_AVAILABLE_KEY = "research-available";

    public static Signal updateNodeLevelProgressEvent = new();

    public static void Init(ResearchConfigObject configObject)
    {
        ResearchModel.Init(configObject);
        RegisterModifiers();
        // So many main nodes.
        StartGifts.Add("research-", [.. Enumerable.Range(0, configObject.researchDatas.Count(static node => node.IsMain) + 1)], ResearchModel.FindOut, atOnce: true);
        StartGifts.Add("stars-", [1, 10, 100], static stars => ModuleBridge.UpdateResource(new(ResourceBridge.ID_CAMPAIGN_STAR, stars, false)), atOnce: true);
    }

    /// <summary>Once, however often it is called: at the start of the game and before each run.</summary>
    public static void RegisterModifiers()
    {
        ModuleBridge.RemoveModifierProvider(ResearchModel.config, false);
        ModuleBridge.AddModifierProvider(ResearchModel.config, false);
    }

    public static bool IsFeatureUnlocked(ResearchUnlockFeatureType type) => GetFeatureUnlockedLevel(type) > 0;

    public static int GetFeatureUnlockedLevel(ResearchUnlockFeatureType type)
    {
        var level = 0;
        foreach (var node in ResearchModel.config.researchDatas)
            if (node.featureTypes.Contains(type)) level += ResearchModel.GetLevel(node);
        return level;
    }

    /// <summary>The first win has brought a star, and there is the dash to spend it on. Also after a new start: the star waits.</summary>
    public static bool isHasTutorial => !IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDash) && ModuleBridge.GetResource(ResourceBridge.ID_CAMPAIGN_STAR) > 0;

    /// <summary>Until further levels are found out, the first is the last.</summary>
    public static int GetMaxLevel(ResearchData node) => IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDoubleJump) ? node.maxLevel : 1;

    public static ResearchState GetState(ResearchData node)
    {
        var level = ResearchModel.GetLevel(node);
        if (!ResearchModel.IsMainNodeUnlocked(node.mainOrder) || !node.IsMain && ResearchModel.GetLevel(ResearchModel.config.Find(node.mainOrder, 0)!) == 0) return ResearchState.Locked;
        if (level >= GetMaxLevel(node)) return ResearchState.MaxLevel;
        foreach (var cost in node.costInfos)
            if (!cost.CheckCostRequirement(level + 1)) return ResearchState.NotUpgradeable;
        return ResearchState.Upgradeable;
    }

    /// <summary>One level for its price of this moment; false when that is not to be had.</summary>
    public static bool Upgrade(ResearchData node)
    {
        if (GetState(node) != ResearchState.Upgradeable) return false;
        var level = ResearchModel.GetLevel(node) + 1;
        // Paid and learnt within one frame, so they come into the store together.
        foreach (var cost in node.costInfos) ModuleBridge.UsingResource(cost.costTypeId, cost.CalculateCostValue(level));
        ResearchModel.Raise(node);
        if (node.featureTypes.Contains(ResearchUnlockFeatureType.FreeCharacterReroll2)) SelectCharacterBridge.ResetRerollCount();
        ModuleBridge.ReCalculateAllStats();
        updateNodeLevelProgressEvent.Raise();
        UpdateNotificationState();
        TrackingManager.Log("RESEARCH_UPGRADE", ("str_value", node.index));
        return true;
    }

    public static void UnlockAllMainNode()
    {
        ResearchModel.UnlockAllMainNode();
        updateNodeLevelProgressEvent.Raise();
    }

    /// <summary>There is news when something can be found out before the newest main node; that one leads the way by itself.</summary>
    public static void UpdateNotificationState()
    {
        var (any, newest) = (false, ResearchModel.GetHighestMainNodeUnlocked());
        foreach (var node in ResearchModel.config.researchDatas) any |= node.mainOrder < newest && GetState(node) == ResearchState.Upgradeable;
        ModuleBridge.UpdateReceiver(S_RESEARCH_AVAILABLE_KEY, any);
    }
}
