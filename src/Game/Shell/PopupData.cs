namespace Wickward.Game;

/// <summary>A request to open or close a popup. One that is about something carries it along, however long it has to wait.</summary>
public readonly record struct PopupData(PopupType type, bool isPlayAnim, bool forceOpen, object? about = null);
