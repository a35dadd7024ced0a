namespace Wickward.Game;

/// <summary>Tells a social network that the game was opened, whenever the player comes back to it.</summary>
public static class SocialManager
{
    public static void OnInit()
    {
        if (Platform.Social.IsReady) Platform.Social.ReportActivation();
        else Platform.Social.Start(Platform.Social.ReportActivation);
    }

    public static void TrackingCompleteLevel(string key)
    {
        if (Platform.Social.IsReady) Platform.Social.LogEvent(key);
    }

    public static void OnPause(bool paused)
    {
        if (!paused) OnInit();
    }
}
