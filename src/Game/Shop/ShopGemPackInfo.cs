namespace Wickward.Game;

public sealed class ShopGemPackInfo
{
    /// <summary>The bonus comes with the first pack that is ever taken.</summary>
    public int gemAmount, firstPurchaseBonus;
}
