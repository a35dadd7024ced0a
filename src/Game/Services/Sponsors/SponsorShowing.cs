namespace Wickward.Game;

/// <summary>
/// One card of a sponsor before the player. Its popup reports <see cref="Shown"/> when it is there, <see cref="Earn"/> when the card was
/// looked at long enough, <see cref="Gone"/> when it closes, however that happens.
/// </summary>
public sealed class SponsorShowing(SponsorCard card, float seconds, bool hasReward, AdShow show)
{
    bool m_shown, m_earned, m_over;

    public SponsorCard Card => card;
    /// <summary>Real seconds until the reward is earned.</summary>
    public float Seconds => seconds;
    /// <summary>False for a card between two screens: it can be closed at once.</summary>
    public bool HasReward => hasReward;

    public void Shown()
    {
        if (m_over || m_shown) return;
        m_shown = true;
        show.Displayed();
    }

    public void Earn()
    {
        if (m_over || m_earned || !hasReward) return;
        m_earned = true;
        show.Rewarded();
    }

    public void Gone()
    {
        if (m_over || !m_shown) return;
        m_over = true;
        show.Closed();
    }

    /// <summary>Nobody has opened the popup.</summary>
    public void GiveUp()
    {
        if (m_over || m_shown) return;
        m_over = true;
        MainController.ClosePopup(new PopupData(PopupType.Sponsor, false, false));
        show.Failed();
    }
}
