namespace Wickward.Game;

/// <summary>Asks whether a sponsor's film is wanted for a thing on a floor. A player who said no, and still jumps there, is left in peace for a while.</summary>
sealed class SponsorQuestion
{
    const float Peace = 10;

    double m_asksAt;

    public void Ask(SpriteFrame? picture, string words, string placement, Action watched)
    {
        if (Time.Now < m_asksAt) return;
        m_asksAt = Time.Now + Peace;
        MainController.OpenPopup(PopupType.SponsorOffer, new SponsorOffer(picture, words, () => AdsManager.ShowVideoReward(placement, watched)));
    }
}
