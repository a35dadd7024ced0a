namespace Wickward.Game;

/// <summary>Asks the player for a rating.</summary>
public static class InAppReviewManager
{
    /// <summary>Answers true when the player was asked. Otherwise the game's page in the store opens.</summary>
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
