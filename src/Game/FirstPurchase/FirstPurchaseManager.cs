namespace Wickward.Game;

/// <summary>Opens the basket with the first pack that is taken anywhere in the game.</summary>
public sealed class FirstPurchaseManager : Component
{
    protected override void Awake() => ShopBridge.takePackEvent += OnTakePack;

    void OnTakePack()
    {
        if (!FirstPurchaseBridge.HasFirstPurchase()) FirstPurchaseBridge.SetHasFirstPurchase(true);
    }
}
