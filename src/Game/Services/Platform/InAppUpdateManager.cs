namespace Wickward.Game;

/// <summary>Looks once for a newer version; home then offers it.</summary>
public static class InAppUpdateManager
{
    public static void OnInit() => Platform.Updates.Check(static (available, error) =>
    {
        if (error != null) Log.Info($"InAppUpdateManager - Check update fail:{error}");
        else if (available) SystemVariable.updateReady = true;
    });

    public static void OnDoUpdate()
    {
        SystemVariable.updateReady = false;
        Platform.Updates.Install(static error => Log.Info(error == null ? "InAppUpdateManager - finish update" : $"InAppUpdateManager - update fail:{error}"));
    }
}
