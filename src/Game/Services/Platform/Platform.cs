namespace Wickward.Game;

/// <summary>The services of the platform that the game runs on. Tests replace them.</summary>
public static class Platform
{
    static readonly DesktopPlatform s_desktop = new();

    public static IReviewService Review { get; set; } = s_desktop;
    public static IUpdateService Updates { get; set; } = s_desktop;
    public static IReminderService Reminders { get; set; } = s_desktop;
    public static IPushService Push { get; set; } = s_desktop;
    public static ISocialService Social { get; set; } = s_desktop;
    public static IConsentService Consent { get; set; } = s_desktop;
    public static IBrowserService Browser { get; set; } = s_desktop;
    public static INetworkService Network { get; set; } = s_desktop;
}
