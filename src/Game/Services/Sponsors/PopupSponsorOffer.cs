namespace Wickward.Game;

/// <summary>The popup that asks whether the player wants a sponsor's offer, as the hero may have touched it by accident.</summary>
public sealed class PopupSponsorOffer : PopupView<SponsorOffer>
{
    UiImage m_picture = null!;
    UiText m_title = null!, m_words = null!, m_yes = null!;

    protected override void Awake()
    {
        (m_picture.Sprite, m_words.Text) = (About.Picture, About.Words);
        if (!ResourceBridge.HasRemoveAds()) return;
        // Players with the gift that removes sponsors get the offer without watching one.
        (m_title.Text, m_yes.Text) = (Texts.Get("offer-take-it"), Texts.Get("offer-take"));
    }

    public void WatchOnClick()
    {
        Close();
        About.Watch();
    }

    public void LeaveOnClick() => Close();

    static void Close() => MainController.ClosePopup(PopupType.SponsorOffer);
}
