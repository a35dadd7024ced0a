namespace Wickward.Game;

public sealed class IdleTaxConfigObject : ConfigObject
{
    /// <summary>For one hour.</summary>
    public RewardEntry coinReward = new();
    /// <summary>Hours that the drawer holds.</summary>
    public int maxTime = 2;
    /// <summary>Minutes: time counts in whole steps only.</summary>
    public int updateInterval = 5;
    public ItemReference ticketId = new();
    /// <summary>Hours that a ticket or a sponsor pays at once.</summary>
    public float ticketClaimDuration = 2;
    /// <summary>Seconds until the next sponsor.</summary>
    public int quickClaimAdRefreshDuration;
}
