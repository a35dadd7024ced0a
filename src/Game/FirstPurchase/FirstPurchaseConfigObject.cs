namespace Wickward.Game;

/// <summary>Rewards in the neighbours' basket.</summary>
public sealed class FirstPurchaseConfigObject : ConfigObject
{
    public RewardEntry[] rewards = [];
}
