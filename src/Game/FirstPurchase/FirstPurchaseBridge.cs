namespace Wickward.Game;

/// <summary>The neighbours' basket for whoever has taken a pack for the first time, anywhere. Once in a life.</summary>
public static class FirstPurchaseBridge
{
    public const string FIRST_PURCHASE_NOTI_ID = "first-purchase-noti-available";

    static FirstPurchaseModel m_model = new(new());

    public static void Init(FirstPurchaseConfigObject config)
    {
        m_model = new(config);
        _ = Lasting.Get<FirstPurchaseManager>();
    }

    public static IReadOnlyList<RewardEntry> GetRewards() => m_model.m_config.rewards;
    public static bool HasFirstPurchase() => m_model.m_hasFirstPurchase;
    public static void SetHasFirstPurchase(bool value) => m_model.SetHasFirstPurchase(value);
    public static bool HasFirstPurchaseClaimed() => m_model.m_hasFirstPurchaseClaimed;
    public static void SetHasFirstPurchaseClaimed(bool value) => m_model.SetHasFirstPurchaseClaimed(value);
    public static bool CanClaim => HasFirstPurchase() && !HasFirstPurchaseClaimed();

    /// <summary>False when there is nothing to get, or no longer. Who asks shows what was paid.</summary>
    public static bool Claim()
    {
        if (!CanClaim) return false;
        SetHasFirstPurchaseClaimed(true);
        foreach (var reward in GetRewards()) reward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
        UpdateNotificationState();
        return true;
    }

    public static void UpdateNotificationState() => NotificationBridge.UpdateReceiver(FIRST_PURCHASE_NOTI_ID, CanClaim);
}
