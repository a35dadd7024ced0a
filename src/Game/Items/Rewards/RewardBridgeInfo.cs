namespace Wickward.Game;

/// <summary>A reward as it was paid or is shown: item, rarity and amount.</summary>
public sealed class RewardBridgeInfo
{
    public int itemId, rarityId, amount;
}
