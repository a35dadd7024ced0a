namespace Wickward.Game;

/// <summary>Tells how a talk goes on.</summary>
public static class MapEventRoomController
{
    /// <summary>The player has seen what he was given.</summary>
    public static Signal donePopupRewardEvent = new();
    /// <summary>The talk ended with a promise: whoever spoke may leave.</summary>
    public static Signal doneEventDialogEvent = new();
    /// <summary>Something new is said.</summary>
    public static Signal updateCurrentEventRoomDataEvent = new();

    public static void UpdateCurrentEventRoomData(MapEventRoomData? data)
    {
        MapEventRoomModel.m_currentEventRoomData = data;
        updateCurrentEventRoomDataEvent.Raise();
    }
}
