namespace Wickward.Game;

/// <summary>Tells of changes on the map.</summary>
public static class MapController
{
    public static Signal updateCurrentCompleteGameTimeEvent = new();
    /// <summary>The gold that the world and the difficulty add has changed.</summary>
    public static Signal updateGoldModifierEvent = new();

    public static void UpdateCurrentCompleteGameTime(int value)
    {
        MapModel.UpdateCurrentCompleteGameTime(value);
        updateCurrentCompleteGameTimeEvent.Raise();
    }
}
