namespace Wickward.Game;

/// <summary>Two buttons: each closes the popup and does what the asker wants.</summary>
public sealed class PopupConfirmView : Component
{
    UiText m_titleText = null!, m_descriptionText = null!, m_buttonConfirmText = null!, m_buttonCancelText = null!;
    Button m_confirmButton = null!, m_cancelButton = null!;

    protected override void Awake() => UpdateInfo();

    void UpdateInfo()
    {
        var info = PopupConfirmModel.GetCurrentConfirmInfo();
        (m_titleText.Text, m_descriptionText.Text, m_buttonConfirmText.Text, m_buttonCancelText.Text) = (info.title, info.description, info.confirmButtonText, info.cancelButtonText);
        m_confirmButton.Clicked += () => info.confirmAction.Raise();
        m_cancelButton.Clicked += () => info.cancelAction.Raise();
    }

    public void ConfirmOnClick() => ModuleBridge.CloseConfirmPopup();
    public void CancelOnClick() => ModuleBridge.CloseConfirmPopup();
}
