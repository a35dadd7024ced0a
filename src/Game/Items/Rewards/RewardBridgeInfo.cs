namespace Wickward.Game;

/// <summary>One line of a reward, as it was paid or is shown.</summary>
public sealed class RewardBridgeInfo
{
    public int itemId, rarityId, amount;
}
