namespace Wickward.Game;

/// <summary>Starts the service that would tell how a player came to the game.</summary>
public static class AttributionManager
{
    public static void OnInit() => TrackingManager.Attribution.Start();
}
