namespace Wickward.Game;

/// <summary>Events about the map.</summary>
public static class MapController
{
    public static Signal updateCurrentCompleteGameTimeEvent = new();
    /// <summary>Raised when the gold that world and difficulty add has changed.</summary>
    public static Signal updateGoldModifierEvent = new();

    public static void UpdateCurrentCompleteGameTime(int value)
    {
        MapModel.UpdateCurrentCompleteGameTime(value);
        updateCurrentCompleteGameTimeEvent.Raise();
    }
}
