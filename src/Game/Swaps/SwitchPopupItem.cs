namespace Wickward.Game;

/// <summary>The card of one of the two things that can be swapped.</summary>
public sealed class SwitchPopupItem : Component
{
    UiImage m_icon = null!, m_classIcon = null!;
    UiText m_nameText = null!, m_descriptionText = null!;

    public void Init(SwitchOffer offer)
    {
        m_icon.Sprite = offer.Icon;
        m_classIcon.Sprite = offer.ClassIcon;
        m_classIcon.Object.SetActive(offer.ClassIcon != null);
        (m_nameText.Text, m_descriptionText.Text) = (offer.Name, offer.Description);
    }
}
