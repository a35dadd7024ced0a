namespace Wickward.Game;

/// <summary>Looks once for a newer version, which home then offers.</summary>
public static class InAppUpdateManager
{
    public static void OnInit() => Platform.Updates.Check(static (available, error) =>
    {
        SystemVariable.updateReady = available;
        Log.Info(error != null ? $"InAppUpdateManager - Check update fail:{error}" : available ? "updates: a newer version can be had" : "updates: none");
    });

    public static void OnDoUpdate()
    {
        SystemVariable.updateReady = false;
        Platform.Updates.Install(static error => Log.Info(error == null ? "InAppUpdateManager - finish update" : $"InAppUpdateManager - update fail:{error}"));
    }
}
