namespace Wickward.Game;

/// <summary>What was paid out and not shown yet.</summary>
public static partial class RewardBridge
{
    static readonly List<RewardBridgeInfo> s_cachedReward = [];

    public static List<RewardBridgeInfo> GetCachedReward() => s_cachedReward;
    public static void ClearCachedReward() => s_cachedReward.Clear();

    /// <summary>The same thing twice is one line.</summary>
    public static void AddCacheReward(List<RewardBridgeInfo> list)
    {
        foreach (var line in list)
        {
            if (s_cachedReward.Find(known => known.itemId == line.itemId && known.rarityId == line.rarityId) is { } same) same.amount += line.amount;
            else s_cachedReward.Add(new() { itemId = line.itemId, rarityId = line.rarityId, amount = line.amount });
        }
    }

    /// <summary>In the reward popup; until there is one, as notices.</summary>
    public static void ShowCachedReward()
    {
        if (Template.Exists($"popup-{(int)PopupType.Reward}"))
        {
            ModuleBridge.OpenRewardPopup();
            return;
        }
        foreach (var line in s_cachedReward)
        {
            var item = ItemBridge.GetItemInfo(line.itemId);
            ModuleBridge.ShowNotice($"+{line.amount} {item.name}", item.sprite);
        }
        ClearCachedReward();
    }
}
