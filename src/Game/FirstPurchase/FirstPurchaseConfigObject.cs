namespace Wickward.Game;

/// <summary>What the neighbours put into the basket.</summary>
public sealed class FirstPurchaseConfigObject : ConfigObject
{
    public RewardEntry[] rewards = [];
}
