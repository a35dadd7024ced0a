namespace Wickward.Game;

/// <summary>The banner at the bottom during runs, and the greeting when the player comes back to the window.</summary>
public static partial class AdsManager
{
    static bool m_bannerReady, m_inHome;

    public static IBannerService Banner { get; set; } = new NoGreetings();

    static bool m_showAdBanner => RemoteConfig.GetValue<bool>("SHOW_ADS_BANNER");

    public static void LoadBanner()
    {
        if (m_bannerReady || !m_showAdBanner || ResourceBridge.HasRemoveAds()) return;
        Banner.Load(RemoteConfig.GetValue<bool>("USE_BANNER_ADAPTIVE"), static error =>
        {
            m_bannerReady = error == null;
            if (m_bannerReady) Banner.Show(!m_inHome);
            else RoutineManager.Singleton.delayedCall(Retry, LoadBanner);
        });
    }

    public static void ShowBanner()
    {
        if (m_bannerReady && !m_inHome) Banner.Show(true);
    }

    public static void HideBanner() => Banner.Show(false);

    static void OnReadyScene(SceneType scene)
    {
        m_inHome = scene == SceneType.Home;
        if (m_inHome) HideBanner();
        else ShowBanner();
    }

    static void OnPause(bool paused)
    {
        // Coming back from a sponsor's own page brings no greeting.
        if (!paused && m_ready && !Showing && !ResourceBridge.HasRemoveAds()) AppOpenAdManager.ShowAdIfAvailable();
    }
}
