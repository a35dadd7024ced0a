namespace Wickward.Game;

/// <summary>What was paid out and not shown yet.</summary>
public static class RewardBridge
{
    static readonly List<RewardBridgeInfo> s_cachedReward = [];

    static RewardConfigObject s_config = new();

    public static void Init(RewardConfigObject config)
    {
        s_config = config;
        ClearCachedReward();
        SceneNames.AddPopup(PopupType.Reward, static () => new RewardBridgePopupInfo([new() { itemId = 0, amount = 250 }, new() { itemId = 1002, rarityId = 2, amount = 1 }], null));
    }

    public static RewardScalingModel? GetRewardScalingModel(int id) => s_config.m_scalingModels.Find(model => model.id == id);

    public static List<RewardBridgeInfo> GetCachedReward() => s_cachedReward;
    public static void ClearCachedReward() => s_cachedReward.Clear();

    public static List<RewardBridgeInfo> TakeCachedReward()
    {
        List<RewardBridgeInfo> taken = [.. s_cachedReward];
        ClearCachedReward();
        return taken;
    }

    /// <summary>The same thing twice is one line.</summary>
    public static void AddCacheReward(List<RewardBridgeInfo> list)
    {
        foreach (var line in list)
        {
            if (s_cachedReward.Find(known => known.itemId == line.itemId && known.rarityId == line.rarityId) is { } same) same.amount += line.amount;
            else s_cachedReward.Add(new() { itemId = line.itemId, rarityId = line.rarityId, amount = line.amount });
        }
    }

    /// <summary>Everything that was paid since the last time, and then the next chest, if it came out of one. Nothing opens when there is nothing to see.</summary>
    public static void ShowCachedReward(ShopEquipmentType? chest = null)
    {
        var lines = s_cachedReward.FindAll(static line => line.amount > 0);
        ClearCachedReward();
        if (lines.Count > 0) Show(lines, chest);
    }

    public static void Show(List<RewardBridgeInfo> lines, ShopEquipmentType? chest = null) => MainController.OpenPopup(new PopupData(PopupType.Reward, false, true, new RewardBridgePopupInfo(lines, chest)));
}
