namespace Wickward.Game;

/// <summary>Sponsors between two screens.</summary>
public static partial class AdsManager
{
    static bool m_interBusy;
    static Action? m_doActionInter;
    /// <summary>Ends the wait for an advertisement that never appears, so that the game goes on.</summary>
    static long m_patience;
    static double m_lastTimeShowInterstitial;
    static UnlockCondition m_interShowCondition = new();

    static double m_showInterCountUp => Time.RealNow - m_lastTimeShowInterstitial;
    static bool m_canShowInterstitial => m_showInterCountUp > RemoteConfig.GetValue<int>("TIME_DELAY_SHOW_INTER");

    public static void LoadInterstitial()
    {
        if (m_ready && !ResourceBridge.HasRemoveAds() && !Service.HasInterstitial)
            Service.LoadInterstitial(static () => RoutineManager.Singleton.delayedCall(Retry, LoadInterstitial));
    }

    /// <summary>Shows a sponsor between two screens if one is due, and then runs the action. The action always runs exactly once.</summary>
    public static void ShowInterstitial(string location, Action? doAction)
    {
        if (Showing || !m_ready || ResourceBridge.HasRemoveAds() || !Service.HasInterstitial || !m_canShowInterstitial || !m_interShowCondition.Unlocked)
        {
            doAction?.Invoke();
            return;
        }
        m_interBusy = true;
        m_doActionInter = doAction;
        ShowMask(true);
        m_patience = RoutineManager.Singleton.realTimeDelayCall(Mask + Patience, EndInterstitial);
        RoutineManager.Singleton.realTimeDelayCall(Mask, () =>
        {
            TrackingManager.ShowInterstitial(location);
            Service.ShowInterstitial($"INTERSTITIAL_{location.ToUpperInvariant()}", new AdShow(Displayed: () =>
            {
                RoutineManager.Singleton.stopRoutine(m_patience);
                Hold();
                TrackingManager.InterstitialShow();
            }, Rewarded: static () => { }, Closed: static () =>
            {
                m_lastTimeShowInterstitial = Time.RealNow;
                Release();
                EndInterstitial();
                TrackingManager.InterstitialComplete();
                LoadInterstitial();
            }, Failed: static () =>
            {
                EndInterstitial();
                LoadInterstitial();
            }));
        });
    }

    static void EndInterstitial()
    {
        if (!m_interBusy) return;
        m_interBusy = false;
        RoutineManager.Singleton.stopRoutine(m_patience);
        ShowMask(false);
        var next = m_doActionInter;
        m_doActionInter = null;
        next?.Invoke();
    }
}
