namespace Wickward.Game;

/// <summary>The basket's door at home. When the basket is empty it goes.</summary>
public sealed class FirstPurchaseButtonView : Component
{
    protected override void Awake() => MainController.finishClosingPopupEvent += popup =>
    {
        if (popup == PopupType.FirstPurchase) HideWhenClaimed();
    };

    protected override void OnEnable() => HideWhenClaimed();

    void HideWhenClaimed()
    {
        if (FirstPurchaseBridge.HasFirstPurchaseClaimed()) Object.SetActive(false);
    }
}
