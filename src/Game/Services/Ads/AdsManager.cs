namespace Wickward.Game;

/// <summary>
/// Everything that sponsors show: between two screens, if the settings allow it, or watched by choice for a reward. There are no real
/// advertisements: see <see cref="SponsorAds"/>.
/// </summary>
public static partial class AdsManager
{
    const float Mask = 0.3f, Patience = 2.5f, Retry = 5;

    static bool m_ready;
    static int m_pause;

    public static IAdService Service { get; set; } = new SponsorAds();
    /// <summary>True while a sponsor is shown or about to be. Countdowns in popups wait meanwhile.</summary>
    public static bool Showing => m_interBusy || m_rewardBusy;

    /// <summary>Resets everything, and waits for the start of the services.</summary>
    public static void Prepare()
    {
        m_ready = m_interBusy = m_rewardBusy = m_bannerReady = m_inHome = false;
        m_doActionInter = m_doActionAdsReward = null;
        m_lastTimeShowInterstitial = -1;
        m_interShowCondition = new UnlockCondition { totalRunCount = 3 };
        SystemController.initAdsEvent += OnInit;
        SystemController.configLoadedEvt += OnLoadConfigSuccess;
        MainController.readySceneEvent += OnReadyScene;
        Input.PauseChanged += OnPause;
        AppOpenAdManager.Prepare();
    }

    static void OnInit() => Service.Start(static () =>
    {
        m_ready = true;
        LoadBanner();
        RoutineManager.Singleton.delayedCall(1, static () =>
        {
            LoadInterstitial();
            LoadRewardedAd();
        });
    });

    static void OnLoadConfigSuccess()
    {
        if (RemoteConfig.GetJsonValue<RemoteProgressionCondition>("SHOW_INTER_AT") is { } condition) m_interShowCondition = new(condition);
        if (m_ready) LoadBanner();
    }

    static void ShowMask(bool active) => MainController.ActiveLoading(new(active, CircleLoadingMaskType.BlackBackground, 0));

    /// <summary>Pauses the game, as sponsors are shown in its own window.</summary>
    static void Hold() => m_pause = TimeScaleArbiter.Pause();

    static void Release()
    {
        TimeScaleArbiter.UnPause(m_pause);
        m_pause = 0;
    }
}
