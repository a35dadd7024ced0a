namespace Wickward.Game;

/// <summary>The neighbours' basket: a present for the first pack that the player takes anywhere in the game. There is only one.</summary>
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
    /// <summary>True once the player has taken any pack.</summary>
    public static bool HasFirstPurchase() => m_model.m_hasFirstPurchase;
    public static void SetHasFirstPurchase(bool value) => m_model.SetHasFirstPurchase(value);
    /// <summary>True once the basket was claimed.</summary>
    public static bool HasFirstPurchaseClaimed() => m_model.m_hasFirstPurchaseClaimed;
    public static void SetHasFirstPurchaseClaimed(bool value) => m_model.SetHasFirstPurchaseClaimed(value);
    /// <summary>True when a pack was taken and the basket was not claimed.</summary>
    public static bool CanClaim => HasFirstPurchase() && !HasFirstPurchaseClaimed();

    /// <summary>Pays what is in the basket; false before the first pack, or when it was claimed. The caller shows the reward.</summary>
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
