namespace Wickward.Game;

/// <summary>Starts what would tell from where a player came to the game.</summary>
public static class AttributionManager
{
    public static void OnInit() => TrackingManager.Attribution.Start();
}
