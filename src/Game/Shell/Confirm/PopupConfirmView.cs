namespace Wickward.Game;

/// <summary>The popup with a question and two answers. Each answer closes it and runs its action.</summary>
public sealed class PopupConfirmView : PopupView<BridgePopupConfirmInfo>
{
    UiText m_titleText = null!, m_descriptionText = null!, m_buttonConfirmText = null!, m_buttonCancelText = null!;
    Button m_confirmButton = null!, m_cancelButton = null!;

    protected override void Awake()
    {
        (m_titleText.Text, m_descriptionText.Text, m_buttonConfirmText.Text, m_buttonCancelText.Text) = (About.title, About.description, About.confirmButtonText, About.cancelButtonText);
        m_confirmButton.Clicked += () => About.confirmAction.Raise();
        m_cancelButton.Clicked += () => About.cancelAction.Raise();
    }

    public void ConfirmOnClick() => MainController.ClosePopup(PopupType.Confirm);
    public void CancelOnClick() => MainController.ClosePopup(PopupType.Confirm);
}
