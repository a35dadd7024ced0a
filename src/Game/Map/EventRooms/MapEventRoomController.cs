namespace Wickward.Game;

/// <summary>Signals for how a talk goes on.</summary>
public static class MapEventRoomController
{
    /// <summary>The player has read the receipt for what he was given.</summary>
    public static Signal donePopupRewardEvent = new();
    /// <summary>The talk ended with a promise, so the speaker may leave.</summary>
    public static Signal doneEventDialogEvent = new();
    /// <summary>The talk has come to another text.</summary>
    public static Signal updateCurrentEventRoomDataEvent = new();

    public static void UpdateCurrentEventRoomData(MapEventRoomData? data)
    {
        MapEventRoomModel.m_currentEventRoomData = data;
        updateCurrentEventRoomDataEvent.Raise();
    }
}
