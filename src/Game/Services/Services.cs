namespace Wickward.Game;

/// <summary>Brings the services of the platform to the place where they wait for their start.</summary>
public static class Services
{
    /// <summary>Before anything else; events are kept in the folder of the save, or nowhere.</summary>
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

    /// <summary>All starts at once, in their order, for whoever does not come through the loading screen.</summary>
    public static void StartAll()
    {
        SystemController.InitBundle();
        SystemController.InitAnalytics();
        SystemController.InitAttribution();
        SystemController.InitAds();
    }
}
