namespace Wickward.Game;

/// <summary>What stars and gold find out between runs: new ways to move, and small shares of many stats.</summary>
public static partial class ResearchBridge
{
    const string S_RESEARCH_AVAILABLE_KEY = "research-available";

    public static Signal updateNodeLevelProgressEvent = new();

    static readonly LevelModifiers s_stats = new(StatSource.Research);

    public static void Init(ResearchConfigObject configObject)
    {
        ResearchModel.Init(configObject);
        RegisterModifiers();
        SceneNames.AddPopup(PopupType.ResearchFound, static () => ResearchModel.config.researchDatas[0]);
        SceneNames.AddPopup(PopupType.ResearchUpgrade, static () => ResearchModel.config.researchDatas[0]);
        // So many main nodes.
        StartGifts.Add("research-", [.. Enumerable.Range(0, configObject.Mains.Count + 1)], static mains =>
        {
            ResearchModel.FindOut(mains);
            RegisterModifiers();
        }, atOnce: true);
        StartGifts.Add("stars-", [1, 10, 100], static stars => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ResourceBridge.ID_CAMPAIGN_STAR, stars, false)), atOnce: true);
    }

    /// <summary>At the start of the game, before each run and with every new level.</summary>
    public static void RegisterModifiers() => s_stats.Apply(ResearchModel.config.researchDatas.Select(static node => (node.perLevel, ResearchModel.GetLevel(node))));

    /// <summary>As a gift: to dash and to cast spells.</summary>
    public static void FindOutFirstMoves() => ResearchModel.FindOut(ResearchModel.FirstMoves);
    public static bool IsFeatureUnlocked(ResearchUnlockFeatureType type) => GetFeatureUnlockedLevel(type) > 0;

    public static int GetFeatureUnlockedLevel(ResearchUnlockFeatureType type)
    {
        var level = 0;
        foreach (var node in ResearchModel.config.researchDatas)
            if (node.featureTypes.Contains(type)) level += ResearchModel.GetLevel(node);
        return level;
    }

    /// <summary>The first win has brought a star, and there is the dash to spend it on. Also after a new start: the star waits.</summary>
    public static bool isHasTutorial => !IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDash) && ResourceBridge.GetResource(ResourceBridge.ID_CAMPAIGN_STAR) > 0;

    /// <summary>Main nodes stop at their first level until it is found out how to go on.</summary>
    public static int GetMaxLevel(ResearchData node) => !node.IsMain || IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDoubleJump) ? node.maxLevel : 1;

    public static NodeState GetState(ResearchData node)
    {
        var level = ResearchModel.GetLevel(node);
        if (!ResearchModel.IsMainNodeUnlocked(node.mainOrder) || !node.IsMain && ResearchModel.GetLevel(ResearchModel.config.Find(node.mainOrder, 0)!) == 0) return NodeState.Locked;
        if (level >= GetMaxLevel(node)) return NodeState.MaxLevel;
        foreach (var cost in node.costInfos)
            if (!cost.CheckCostRequirement(level + 1)) return NodeState.NotUpgradeable;
        return NodeState.Upgradeable;
    }

    public static bool Upgrade(ResearchData node)
    {
        if (GetState(node) != NodeState.Upgradeable) return false;
        var level = ResearchModel.GetLevel(node) + 1;
        // Paid and learnt within one frame, so they come into the store together.
        foreach (var cost in node.costInfos) cost.Pay(level);
        Learn(node);
        return true;
    }

    /// <summary>A sponsor pays all of it. By the time he has, the node may be another.</summary>
    public static void UpgradeBySponsor(ResearchData node, Action then) => AdsManager.ShowVideoReward(AdsRewardPlacement.RESEARCH, () =>
    {
        if (!ResearchModel.hasSponsorToday || GetState(node) is NodeState.Locked or NodeState.MaxLevel) return;
        ResearchModel.hasSponsorToday = false;
        Learn(node);
        TrackingManager.Log("WATCH_AD_RESEARCH", ("feature_name", node.index));
        then();
    });

    static void Learn(ResearchData node)
    {
        QuestBridge.UpdateResearchQuestProgress();
        ResearchModel.Raise(node);
        if (node.featureTypes.Contains(ResearchUnlockFeatureType.FreeCharacterReroll2)) SelectCharacterBridge.ResetRerollCount();
        RegisterModifiers();
        CharacterStatsBridge.ReCalculateAllStats();
        updateNodeLevelProgressEvent.Raise();
        UpdateNotificationState();
        TrackingManager.Log("RESEARCH_UPGRADE", ("str_value", node.index));
    }

    /// <summary>The main node that is worth a look: the last that can be had, else one with something small to buy, else the newest.</summary>
    public static ResearchData GetTarget()
    {
        var mains = ResearchModel.config.Mains;
        return mains.FindLast(static node => GetState(node) == NodeState.Upgradeable)
            ?? mains.Find(static main => ResearchModel.config.researchDatas.Exists(node => node.mainOrder == main.mainOrder && GetState(node) == NodeState.Upgradeable))
            ?? mains.FindLast(static node => ResearchModel.IsMainNodeUnlocked(node.mainOrder))!;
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
        foreach (var node in ResearchModel.config.researchDatas) any |= node.mainOrder < newest && GetState(node) == NodeState.Upgradeable;
        NotificationBridge.UpdateReceiver(S_RESEARCH_AVAILABLE_KEY, any);
    }
}
