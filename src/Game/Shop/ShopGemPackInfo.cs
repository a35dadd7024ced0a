namespace Wickward.Game;

public sealed class ShopGemPackInfo
{
    /// <summary>The bonus comes only with the first gem pack that is ever taken.</summary>
    public int gemAmount, firstPurchaseBonus;
}
