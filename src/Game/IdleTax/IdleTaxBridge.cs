namespace Wickward.Game;

/// <summary>The tax office: gold for every hour since the last visit, as much as the drawer holds.</summary>
public static class IdleTaxBridge
{
    public const int IDLE_TAX_TICKET_RESOURCE_ID = 6;
    public const string IDLE_TAX_NOTI_ID = "idle-tax-noti-available", IDLE_TAX_TICKET_NOTI_ID = "idle-tax-ticket-available";

    /// <summary>Hours from which on a visit is worth while.</summary>
    const float WorthAVisit = 0.5f;

    static IdleTaxModel? m_model;
    static IdleTaxModel Model => m_model ??= new(new());

    /// <summary>Something was claimed since the popup opened.</summary>
    public static bool ShowInterOnExitPerInstance { get; set; }

    public static void Init(IdleTaxConfigObject config) => m_model = new(config);

    public static bool HasTripleGold => ResourceBridge.GetResource(ResourceBridge.ID_TRIPLE_GOLD) > 0;
    public static bool HasDoubleGold => ResourceBridge.GetResource(ResourceBridge.ID_DOUBLE_GOLD) > 0;
    public static int CoinRewardMultiplier => HasTripleGold ? 3 : HasDoubleGold ? 2 : 1;
    /// <summary>Gold for an hour.</summary>
    public static int CoinRewardAmount => Model.GoldFor(1, CoinRewardMultiplier);
    /// <summary>The item that stands for this gold: its picture tells of the gift that multiplies it.</summary>
    public static int CoinRewardId => HasTripleGold ? ResourceBridge.ID_TRIPLE_GOLD : HasDoubleGold ? ResourceBridge.ID_DOUBLE_GOLD : Model.config.coinReward.rewardItemId;
    public static int CumulatedCoin => Model.GoldFor(Model.HoursCumulated, CoinRewardMultiplier);
    public static int MaxCumulatedCoin => Model.GoldFor(MaxCumulatableTime, CoinRewardMultiplier);
    /// <summary>Hours.</summary>
    public static float MaxCumulatableTime => Model.MaxCumulatableTime;
    public static bool MaxCumulated => Model.SinceClaim.TotalHours > MaxCumulatableTime;
    public static double ClaimElapsedSeconds => Model.SinceClaim.TotalSeconds;
    /// <summary>Minutes: time counts in whole steps.</summary>
    public static int UpdateInterval => Model.config.updateInterval;
    /// <summary>Hours that a ticket or a sponsor pays.</summary>
    public static float TicketClaimDuration => Model.config.ticketClaimDuration;
    /// <summary>Seconds until a sponsor pays again; 0 or less when he does.</summary>
    public static double QuickClaimAdElapsedSeconds => Model.QuickClaimWait.TotalSeconds;
    public static double QuickClaimAdRefreshDuration => Model.config.quickClaimAdRefreshDuration;
    /// <summary>Gold of one ticket.</summary>
    public static int TicketCoinReward => Model.GoldFor(Model.config.ticketClaimDuration, CoinRewardMultiplier);
    public static int TicketCount => ItemBridge.GetResourceAmountByItem(Model.config.ticketId.itemId);

    public static void ClaimIdleTax() => Claim(CoinRewardMultiplier);
    public static void ClaimDoubleIdleTax() => Claim(2 * CoinRewardMultiplier);

    static void Claim(int modifier)
    {
        QuestBridge.UpdateCollectIdleQuestProgress();
        Model.ClaimIdleTax(modifier);
        ShowInterOnExitPerInstance = true;
    }

    public static void ConsumeQuickClaimTicket() => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ItemBridge.GetItemInfo(Model.config.ticketId.itemId).resourceId, -1, false));

    public static void QuickClaimIdleTax()
    {
        QuestBridge.UpdateCollectIdleQuestProgress();
        Model.QuickClaimIdleTax(CoinRewardMultiplier);
        ShowInterOnExitPerInstance = true;
    }

    public static void UpdateNotificationState()
    {
        if (m_model == null) return;
        NotificationBridge.UpdateReceiver(IDLE_TAX_NOTI_ID, m_model.HoursCumulated >= WorthAVisit);
        NotificationBridge.UpdateReceiver(IDLE_TAX_TICKET_NOTI_ID, ResourceBridge.GetResource(IDLE_TAX_TICKET_RESOURCE_ID) > 0);
    }
}
