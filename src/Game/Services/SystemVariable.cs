namespace Wickward.Game;

/// <summary>States that the services report.</summary>
public static class SystemVariable
{
    public static bool assetReady;
    /// <summary>True when a newer version is available, which home then offers.</summary>
    public static bool updateReady;
    /// <summary>True once remote values and the log of events can be used.</summary>
    public static bool analyticsReady;
    /// <summary>True when the player allows sponsors.</summary>
    public static bool gdprConsent;
}
