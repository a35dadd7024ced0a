namespace Wickward.Game;

/// <summary>Asks whoever has touched a sponsor's offer whether he wants it: he may only have jumped into it.</summary>
public sealed class PopupSponsorOffer : PopupView<SponsorOffer>
{
    UiImage m_picture = null!;
    UiText m_title = null!, m_words = null!, m_yes = null!;
    SceneObject m_film = null!;

    protected override void Awake()
    {
        (m_picture.Sprite, m_words.Text) = (About.Picture, About.Words);
        if (!ResourceBridge.HasRemoveAds()) return;
        // Those who bought their peace see no film.
        m_film.SetActive(false);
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
