namespace Wickward.Game;

/// <summary>What the services report about themselves.</summary>
public static class SystemVariable
{
    public static bool assetReady;
    /// <summary>A newer version can be had: home offers it.</summary>
    public static bool updateReady;
    /// <summary>Remote values and the log of events are there.</summary>
    public static bool analyticsReady;
    /// <summary>The player allows sponsors.</summary>
    public static bool gdprConsent;
}
