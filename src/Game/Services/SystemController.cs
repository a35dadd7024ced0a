namespace Wickward.Game;

/// <summary>Start signals for the services of the platform. The loading screen raises them one after the other, one per frame.</summary>
public static class SystemController
{
    public static Signal initBundleEvent = new();
    public static Signal initAnalyticsEvent = new();
    public static Signal initAttributionEvent = new();
    public static Signal initAdsEvent = new();
    public static Signal initAppOpenEvent = new();
    public static Signal initInappUpdateEvent = new();
    public static Signal initSocialEvent = new();
    public static Signal doUpdateEvt = new();
    public static Signal configLoadedEvt = new();

    public static void InitBundle() => initBundleEvent.Raise();
    public static void InitAnalytics() => initAnalyticsEvent.Raise();
    public static void InitAttribution() => initAttributionEvent.Raise();
    public static void InitAds() => initAdsEvent.Raise();
    public static void InitAppOpen() => initAppOpenEvent.Raise();
    public static void InitInappUpdate() => initInappUpdateEvent.Raise();
    public static void InitSocial() => initSocialEvent.Raise();
    public static void DoUpdate() => doUpdateEvt.Raise();
    public static void LoadConfigSuccess() => configLoadedEvt.Raise();
    public static void CancelUpdate() => SystemVariable.updateReady = false;
}
