namespace Wickward.Game;

/// <summary>The sponsors of this game: invented firms of the underworld whose cards take turns. Nothing is loaded from outside.</summary>
public sealed class SponsorAds : IAdService
{
    const string Next = "x-sponsor-next";
    const float Patience = 2;

    static SponsorConfigObject Config => ConfigObject.Load<SponsorConfigObject>();

    public bool HasInterstitial => HasRewarded;
    public bool HasRewarded => Config.cards.Count > 0;

    public void Start(Action ready) => ready();
    public void LoadInterstitial(Action failed) { }
    public void LoadRewarded(Action failed) { }
    public void ShowInterstitial(string placement, AdShow show) => Show(reward: false, show);
    public void ShowRewarded(string placement, AdShow show) => Show(reward: true, show);

    static void Show(bool reward, AdShow show)
    {
        var cards = Config.cards;
        var turn = Math.Max(Store.GetInt(Next), 0) % cards.Count;
        Store.SetInt(Next, turn + 1);
        Store.Save();
        var showing = new SponsorShowing(cards[turn], Config.seconds, reward, show);
        MainController.OpenPopup(new PopupData(PopupType.Sponsor, true, true, showing));
        RoutineManager.Singleton.realTimeDelayCall(Patience, showing.GiveUp);
    }
}
