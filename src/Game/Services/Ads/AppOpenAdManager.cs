namespace Wickward.Game;

/// <summary>Sponsors' greetings when the game opens or is returned to. The shipped settings switch them off.</summary>
public static class AppOpenAdManager
{
    const int Tiers = 3;
    static readonly TimeSpan s_fresh = TimeSpan.FromHours(4);

    static bool m_initStatus, m_loaded, isShowingAd, showFirstOpen;
    static int tierIndex = 1;
    static DateTime loadTime;

    public static IAppOpenService Service { get; set; } = new NoGreetings();

    public static bool IsAdAvailable => m_loaded && Clock.UtcNow - loadTime < s_fresh;

    public static void Prepare()
    {
        m_initStatus = m_loaded = isShowingAd = showFirstOpen = false;
        tierIndex = 1;
        SystemController.initAppOpenEvent += OnInit;
    }

    static void OnInit()
    {
        if (ResourceBridge.HasRemoveAds() || !RemoteConfig.fetchComplete || !RemoteConfig.GetValue<bool>("SHOW_APP_OPEN")) return;
        Service.Start(static () =>
        {
            m_initStatus = true;
            LoadAd();
        });
    }

    static void LoadAd() => Service.Load(static error =>
    {
        if (error == null)
        {
            (m_loaded, loadTime, tierIndex) = (true, Clock.UtcNow, 1);
            if (showFirstOpen) return;
            showFirstOpen = true;
            ShowAdIfAvailable();
            return;
        }
        Log.Info($"Failed to load the ad. (reason: {error}), tier {tierIndex}");
        if (++tierIndex <= Tiers) LoadAd();
        else tierIndex = 1;
    });

    public static void ShowAdIfAvailable()
    {
        if (!m_initStatus) OnInit();
        else if (IsAdAvailable && !isShowingAd) Service.Show(new AdShow(static () => isShowingAd = true, static () => { }, Next, Next));
    }

    static void Next()
    {
        m_loaded = isShowingAd = false;
        LoadAd();
    }
}
