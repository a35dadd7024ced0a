namespace Wickward.Game;

/// <summary>One difficulty in the list, with a dot when something has bloomed there.</summary>
public sealed class GrowthFundDropboxItem : Component
{
    Button m_button = null!;
    UiText m_optionNameText = null!;
    UiImage m_icon = null!;
    SceneObject m_selectionImage = null!;
    NotificationView m_notificationView = null!;

    public int modeId { get; private set; }
    public bool IsSelected => m_selectionImage.ActiveSelf;

    public void Init(int mode)
    {
        modeId = mode;
        m_icon.Sprite = MapBridge.GetDifficultyInfo(mode)?.smallIcon;
        if (GrowthFundLogic.GetModeNotifyKeyOut(mode) is { } key) m_notificationView.SetEmitterKey(key);
        m_button.Clicked += () =>
        {
            if (!IsSelected) GrowthFundBridge.UpdateCurrentModeId(modeId);
        };
    }

    /// <summary>Also after the player has chosen another language.</summary>
    public void Show(bool selected)
    {
        m_optionNameText.Text = MapBridge.GetModeName(modeId);
        m_selectionImage.SetActive(selected);
    }

    public void Focus() => m_button.Focus();
}
