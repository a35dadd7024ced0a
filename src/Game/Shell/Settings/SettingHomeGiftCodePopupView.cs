namespace Wickward.Game;

/// <summary>The popup that takes a gift code and pays it.</summary>
public sealed class SettingHomeGiftCodePopupView : Component
{
    TextInput m_input = null!;

    protected override void Awake() => m_input.Submitted += _ => ConfirmOnClick();

    protected override void OnEnable()
    {
        m_input.Text = "";
        m_input.Focus();
    }

    public void ConfirmOnClick()
    {
        var code = m_input.Text.Trim().ToUpperInvariant();
        var (claimed, message) = code == "" ? (false, "") : SettingHomeLogic.ClaimGiftCode(code);
        if (!claimed)
        {
            SoundManager.PlaySound(GameConstant.AUDIO_CLICK_DISABLE);
            MainController.ShowNotice(message == "" ? Texts.Get("gift-code-invalid") : message);
            m_input.Text = "";
            m_input.Focus();
            return;
        }
        MainController.ClosePopup(PopupType.GiftCode);
        RewardBridge.ShowCachedReward();
    }

    public void CloseOnClick() => MainController.ClosePopup(PopupType.GiftCode);
}
