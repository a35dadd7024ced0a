namespace Wickward.Game;

/// <summary>A request to open or close a popup.</summary>
public readonly record struct PopupData(PopupType type, bool isPlayAnim, bool forceOpen);
