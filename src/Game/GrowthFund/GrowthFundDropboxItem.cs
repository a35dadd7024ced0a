namespace Wickward.Game;

/// <summary>A difficulty in the list of the glass house, with a dot while something can be claimed there.</summary>
public sealed class GrowthFundDropboxItem : Component
{
    Button m_button = null!;
    UiText m_optionNameText = null!;
    UiImage m_icon = null!;
    SceneObject m_selectionImage = null!;
    NotificationView m_notificationView = null!;

    public int modeId { get; private set; }
    public bool IsSelected => m_selectionImage.ActiveSelf;
    public bool IsFocused => m_button.IsFocused;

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

    /// <summary>Writes the name anew each time, as the language may have changed.</summary>
    public void Show(bool selected)
    {
        m_optionNameText.Text = MapBridge.GetModeName(modeId);
        m_selectionImage.SetActive(selected);
    }

    public void Focus() => m_button.Focus();
}
