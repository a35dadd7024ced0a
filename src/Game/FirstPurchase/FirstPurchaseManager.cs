namespace Wickward.Game;

/// <summary>Hears of every pack that is taken anywhere; only the first one counts.</summary>
public sealed class FirstPurchaseManager : Component
{
    protected override void Awake() => ShopBridge.takePackEvent += OnTakePack;

    void OnTakePack()
    {
        if (!FirstPurchaseBridge.HasFirstPurchase()) FirstPurchaseBridge.SetHasFirstPurchase(true);
    }
}
