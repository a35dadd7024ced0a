namespace Wickward.Game;

/// <summary>The services of the platform wait for their start here, whether the game begins at the loading screen or elsewhere.</summary>
static class Services
{
    public static void Prepare() => RemoteConfig.Prepare();

    /// <summary>All starts at once, in their order.</summary>
    public static void StartAll()
    {
        SystemController.InitBundle();
        SystemController.InitFirebase();
        SystemController.InitAppsflyer();
        SystemController.InitAds();
    }
}
