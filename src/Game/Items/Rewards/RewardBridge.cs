namespace Wickward.Game;

/// <summary>What was paid out and not shown yet.</summary>
public static partial class RewardBridge
{
    static readonly List<RewardBridgeInfo> s_cachedReward = [];

    public static void Init() => ClearCachedReward();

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

    public static void ShowCachedReward() => ModuleBridge.OpenRewardPopup();
}
