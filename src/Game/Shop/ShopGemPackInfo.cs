namespace Wickward.Game;

/// <summary>A pack of gems.</summary>
public sealed class ShopGemPackInfo
{
    /// <summary>The bonus comes only with the first gem pack that is ever taken.</summary>
    public int gemAmount, firstPurchaseBonus;
}
