namespace Wickward.Game;

/// <summary>One line of the receipt.</summary>
public sealed class MapEventRoomPopupRewardItemView : Component
{
    UiImage m_icon = null!;
    UiText m_nameText = null!, m_descriptionText = null!, m_amountText = null!;
    UiGroup m_itemCanvasGroup = null!;

    public void Init(SpriteFrame? icon, string name, string description, string amount) =>
        (m_icon.Sprite, m_nameText.Text, m_descriptionText.Text, m_amountText.Text) = (icon, name, description, amount);

    public void SlideIn(float delay, float seconds)
    {
        m_itemCanvasGroup.Alpha = 0;
        m_itemCanvasGroup.Fade(1, seconds).SetDelay(delay).SetUnscaled();
    }
}
