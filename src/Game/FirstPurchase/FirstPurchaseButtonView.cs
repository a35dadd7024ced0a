namespace Wickward.Game;

/// <summary>The button to the basket at home, hidden once the basket is claimed.</summary>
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
