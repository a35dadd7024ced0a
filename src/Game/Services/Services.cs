namespace Wickward.Game;

/// <summary>Connects the services of the platform to the events of <see cref="SystemController"/> that start them.</summary>
public static class Services
{
    /// <summary>Connects everything. Call before anything else. The log of events is written into this folder; null keeps none.</summary>
    public static void Prepare(string? folder)
    {
        (TrackingManager.Analytics as IDisposable)?.Dispose();
        TrackingManager.Analytics = new EventLog(folder == null ? null : Path.Combine(folder, "events.log"));
        RemoteConfig.Prepare();
        AdsManager.Prepare();
        SystemController.initAttributionEvent += AttributionManager.OnInit;
        SystemController.initInappUpdateEvent += InAppUpdateManager.OnInit;
        SystemController.doUpdateEvt += InAppUpdateManager.OnDoUpdate;
        SystemController.initSocialEvent += SocialManager.OnInit;
        SystemController.configLoadedEvt += PushMessaging.Listen;
        Input.PauseChanged += SocialManager.OnPause;
        Input.Quitting += static () => TrackingManager.Flush();
    }

    /// <summary>Starts all services at once, for starts without the loading screen.</summary>
    public static void StartAll()
    {
        SystemController.InitBundle();
        SystemController.InitAnalytics();
        SystemController.InitAttribution();
        SystemController.InitAds();
    }
}
