namespace Wickward.Game;

/// <summary>An offer of petty cash.</summary>
public sealed class BonusResourceEntryInfo
{
    /// <summary>Unique in its tin, and saved.</summary>
    public int id;
    /// <summary>Key of its text.</summary>
    public string name = "";
    public RewardEntry claimReward = new();
    public BonusResourceType bonusResourceType;
    /// <summary>Notification that is on while the offer can be taken, and the one that the dot at its button shows; without the second there is no dot.</summary>
    public string notificationReceiverKey = "", notificationEmitterKey = "";
    /// <summary>Number of times a day that it can be taken.</summary>
    public int claimCount = 1;
    /// <summary>Price in gems, for offers of that type.</summary>
    public int diamondCost;

    public int AdditionalInfo => bonusResourceType switch
    {
        BonusResourceType.Diamond => diamondCost,
        BonusResourceType.IAP => 0,
        _ => claimCount,
    };
}
