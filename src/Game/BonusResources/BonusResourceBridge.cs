namespace Wickward.Game;

/// <summary>Petty cash: a little gold and a few gems for every day, behind the plus of their bars.</summary>
public static class BonusResourceBridge
{
    static BonusResourceModel m_model = new(new());

    public static void Init(BonusResourceConfigObject config)
    {
        m_model = new(config);
        UpdateNotificationState();
    }

    /// <summary>Until local midnight.</summary>
    public static double SecondsUntilReset => (Clock.Today.AddDays(1) - Clock.Now).TotalSeconds;

    public static int[] GetBonusGoldEntryId() => [.. m_model.config.m_goldBonusResourceInfo.Select(static info => info.id)];
    public static int[] GetBonusGemEntryId() => [.. m_model.config.m_gemBonusResourceInfo.Select(static info => info.id)];
    public static BonusResourceBridgeInfo GetGoldEntryInfo(int id) => Tell(Gold(id), GetCurrentGoldClaimProgress(id));
    public static BonusResourceBridgeInfo GetGemEntryInfo(int id) => Tell(Gem(id), GetCurrentGemClaimProgress(id));
    public static int GetCurrentGoldClaimProgress(int id) => Today(m_model.goldBonusClaimCount, id);
    public static int GetCurrentGemClaimProgress(int id) => Today(m_model.gemBonusClaimCount, id);

    /// <summary>False when nothing of it is left today. Who asks shows what was paid, and takes the price.</summary>
    public static bool ClaimGold(int id) => Claim(Gold(id), m_model.goldBonusClaimCount);
    public static bool ClaimGem(int id) => Claim(Gem(id), m_model.gemBonusClaimCount);

    static BonusResourceEntryInfo Gold(int id) => m_model.config.m_goldBonusResourceInfo.Find(info => info.id == id)!;
    static BonusResourceEntryInfo Gem(int id) => m_model.config.m_gemBonusResourceInfo.Find(info => info.id == id)!;

    static int Today(Dictionary<int, int> counts, int id)
    {
        m_model.FollowDay();
        return counts.GetValueOrDefault(id);
    }

    static BonusResourceBridgeInfo Tell(BonusResourceEntryInfo info, int today) => new(today >= info.claimCount, info.name, info.claimReward.rewardItemId,
        info.claimReward.GetDisplayInfo().amount, info.bonusResourceType, info.claimCount, info.AdditionalInfo, info.notificationEmitterKey);

    static bool Claim(BonusResourceEntryInfo info, Dictionary<int, int> counts)
    {
        var today = Today(counts, info.id);
        if (today >= info.claimCount) return false;
        counts[info.id] = today + 1;
        m_model.SaveData();
        info.claimReward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
        if (info.bonusResourceType == BonusResourceType.IAP) ShopBridge.takePackEvent.Raise();
        UpdateNotificationState();
        return true;
    }

    public static void UpdateNotificationState()
    {
        Update(m_model.config.m_goldBonusResourceInfo, m_model.goldBonusClaimCount);
        Update(m_model.config.m_gemBonusResourceInfo, m_model.gemBonusClaimCount);
    }

    static void Update(List<BonusResourceEntryInfo> infos, Dictionary<int, int> counts)
    {
        foreach (var info in infos) NotificationBridge.UpdateReceiver(info.notificationReceiverKey, Today(counts, info.id) < info.claimCount);
    }
}
