namespace Wickward.Game;

/// <summary>The services of the platform wait here for their start: the start-up raises one event after the other, one a frame.</summary>
public static class SystemController
{
    public static event Action? initBundleEvent;
    public static event Action? initFirebaseEvent;
    public static event Action? initAppsflyerEvent;
    public static event Action? initAdsEvent;
    public static event Action? initAppOpenEvent;
    public static event Action? initInappUpdateEvent;
    public static event Action? initFacebookEvent;
    public static event Action? doUpdateEvt;
    public static event Action? configLoadedEvt;

    public static void InitBundle() => Events.Raise(initBundleEvent);
    public static void InitFirebase() => Events.Raise(initFirebaseEvent);
    public static void InitAppsflyer() => Events.Raise(initAppsflyerEvent);
    public static void InitAds() => Events.Raise(initAdsEvent);
    public static void InitAppOpen() => Events.Raise(initAppOpenEvent);
    public static void InitInappUpdate() => Events.Raise(initInappUpdateEvent);
    public static void InitFacebook() => Events.Raise(initFacebookEvent);
    public static void DoUpdate() => Events.Raise(doUpdateEvt);
    public static void LoadConfigSuccess() => Events.Raise(configLoadedEvt);
    public static void CancelUpdate() => SystemVariable.updateReady = false;
}
