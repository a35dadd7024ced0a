namespace Wickward.Game;

/// <summary>Tells a social network whenever the game is opened or returned to.</summary>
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
