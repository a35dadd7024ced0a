namespace Wickward.Game;

/// <summary>Rewards that were paid and not shown yet. Features pay first and call ShowCachedReward when there is time for the popup.</summary>
public static class RewardBridge
{
    static readonly List<RewardBridgeInfo> s_cachedReward = [];
    static readonly List<RewardBridgePopupInfo> s_explained = [];

    static RewardConfigObject s_config = new();

    public static void Init(RewardConfigObject config)
    {
        s_config = config;
        ClearCachedReward();
        s_explained.Clear();
        SceneNames.AddPopup(PopupType.Reward, static () => new RewardBridgePopupInfo([new() { itemId = 0, amount = 250 }, new() { itemId = 1002, rarityId = 2, amount = 1 }], null));
    }

    public static RewardScalingModel? GetRewardScalingModel(int id) => s_config.m_scalingModels.Find(model => model.id == id);

    /// <summary>Rewards that were paid and not shown yet.</summary>
    public static List<RewardBridgeInfo> GetCachedReward() => s_cachedReward;
    public static void ClearCachedReward() => s_cachedReward.Clear();

    /// <summary>Rewards that were not shown yet, for a caller who shows them in a way of its own.</summary>
    public static List<RewardBridgeInfo> TakeCachedReward()
    {
        List<RewardBridgeInfo> taken = [.. s_cachedReward];
        ClearCachedReward();
        return taken;
    }

    /// <summary>Remembers rewards that were paid, to be shown later. Equal ones are added up.</summary>
    public static void AddCacheReward(List<RewardBridgeInfo> list)
    {
        foreach (var line in list) Add(s_cachedReward, line);
    }

    /// <summary>Adds a reward to a list in which the same thing of the same rarity is one line.</summary>
    public static void Add(List<RewardBridgeInfo> lines, RewardBridgeInfo line)
    {
        if (lines.Find(known => known.itemId == line.itemId && known.rarityId == line.rarityId) is { } same) same.amount += line.amount;
        else lines.Add(new() { itemId = line.itemId, rarityId = line.rarityId, amount = line.amount });
    }

    /// <summary>Keeps what is paid by this apart from all other rewards: its popup says what it is for.</summary>
    /// <param name="reason">Key of a sentence.</param>
    public static void Explain(string reason, Action pay)
    {
        var others = TakeCachedReward();
        pay();
        if (s_cachedReward.Count > 0) s_explained.Add(new(TakeCachedReward(), null, reason));
        AddCacheReward(others);
    }

    /// <summary>
    /// Opens the popup with everything that was paid since the last time; nothing opens when there is nothing. After a chest the popup
    /// offers to open another one.
    /// </summary>
    public static void ShowCachedReward(ShopEquipmentType? chest = null)
    {
        var lines = s_cachedReward.FindAll(static line => line.amount > 0);
        ClearCachedReward();
        if (lines.Count > 0) Show(lines, chest);
        foreach (var reward in s_explained) Open(reward);
        s_explained.Clear();
    }

    /// <summary>Opens the popup with these rewards only.</summary>
    public static void Show(List<RewardBridgeInfo> lines, ShopEquipmentType? chest = null) => Open(new(lines, chest));

    static void Open(RewardBridgePopupInfo reward) => MainController.OpenPopup(new PopupData(PopupType.Reward, false, true, reward));
}
