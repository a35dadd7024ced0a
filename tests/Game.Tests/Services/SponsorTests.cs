namespace Wickward.Game.Tests;

/// <summary>A reward is paid once and only when it was earned; whoever waits for a picture between screens always goes on, once.</summary>
public sealed class SponsorTests : GameWorld
{
    readonly List<string> m_notices = [];
    int m_paid, m_opened;
    SponsorShowing m_showing = null!;

    public SponsorTests()
    {
        Store.Open(null);
        Services.Prepare(null);
        GameAssetManager.LoadAll();
        Services.StartAll();
        Frames(61);
        MainController.noticeEvent += Notice;
        MainController.openPopupEvent += Open;
    }

    public override void Dispose()
    {
        MainController.noticeEvent -= Notice;
        MainController.openPopupEvent -= Open;
        base.Dispose();
    }

    void Notice(string text, SpriteFrame? _) => m_notices.Add(text);
    void Open(PopupData popup)
    {
        if (popup.about is not SponsorShowing showing) return;
        m_showing = showing;
        m_opened++;
    }

    [Theory]
    [InlineData("earned", 1, 0)]
    [InlineData("closed early", 0, 0)]
    [InlineData("never shown", 0, 1)]
    public void RewardIsPaidOnceWhenEarned(string what, int paid, int notices)
    {
        AdsManager.ShowVideoReward("revive", () => m_paid++);
        AdsManager.ShowVideoReward("revive", () => m_paid += 100);
        Frames(30);
        Assert.Equal(1, m_opened);
        if (what != "never shown")
        {
            m_showing.Shown();
            Assert.Equal(0, Time.Scale);
            if (what == "earned") m_showing.Earn();
            m_showing.Gone();
            m_showing.Gone();
        }
        Frames(180);
        Assert.Equal((paid, notices), (m_paid, m_notices.Count));
        Assert.Equal(1, Time.Scale);
        Assert.False(AdsManager.Showing);
    }

    [Theory]
    [InlineData("as shipped", 0)]
    [InlineData("switched on", 1)]
    [InlineData("switched on, never shown", 1)]
    public void ScreensGoOnOnce(string setting, int opened)
    {
        if (setting != "as shipped")
        {
            RemoteConfig.Service = new FixedValues(("SHOW_INTER_AT", "{\"run_index\":0}"), ("TIME_DELAY_SHOW_INTER", "0"));
            RemoteConfig.Prepare();
            SystemController.InitAnalytics();
            RemoteConfig.Service = new ShippedRemoteConfigService();
        }
        AdsManager.ShowInterstitial("back_home", () => m_paid++);
        AdsManager.ShowInterstitial("back_home", () => m_paid += 10);
        // A film on top of it would keep the game standing for ever.
        if (opened > 0) AdsManager.ShowVideoReward("revive", () => m_paid += 100);
        Frames(30);
        if (setting == "switched on")
        {
            m_showing.Shown();
            m_showing.Gone();
        }
        Frames(240);
        Assert.Equal((opened, 11, 1f), (m_opened, m_paid, Time.Scale));
    }
}
