namespace Wickward.Game;

/// <summary>Asks the player what he thinks of the game.</summary>
public static class InAppReviewManager
{
    /// <summary>True when the player was asked to the end. Otherwise the page of the game opens instead.</summary>
    public static void Rate(Action<bool>? completeAction)
    {
        Mask(true);
        Platform.Review.Request(error =>
        {
            if (error != null) Finish(error, completeAction);
            else Platform.Review.Launch(failed => Finish(failed, completeAction));
        });
    }

    public static void DirectlyOpen() => Platform.Review.OpenStorePage();

    static void Finish(string? error, Action<bool>? completeAction)
    {
        Mask(false);
        completeAction?.Invoke(error == null);
        if (error != null) DirectlyOpen();
        Log.Info(error == null ? "InAppReviewManager - review success" : $"InAppReviewManager - review fail:{error}");
    }

    static void Mask(bool active) => MainController.ActiveLoading(new(active, CircleLoadingMaskType.BlackBackground, 0));
}
