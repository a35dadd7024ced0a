namespace Wickward.Game;

/// <summary>One offer of petty cash.</summary>
public sealed class BonusResourceEntryInfo
{
    /// <summary>Unique in its tin, and kept in the store.</summary>
    public int id;
    /// <summary>Key of the text table.</summary>
    public string name = "";
    public RewardEntry claimReward = new();
    public BonusResourceType bonusResourceType;
    /// <summary>The news while some is left today, and the dot at its own button; without one nothing lights up there.</summary>
    public string notificationReceiverKey = "", notificationEmitterKey = "";
    /// <summary>How often a day.</summary>
    public int claimCount = 1;
    /// <summary>Gems, for those that cost any.</summary>
    public int diamondCost;

    public int AdditionalInfo => bonusResourceType switch
    {
        BonusResourceType.Diamond => diamondCost,
        BonusResourceType.IAP => 0,
        _ => claimCount,
    };
}
