namespace Wickward.Game;

/// <summary>A request to open or close a popup. ForceOpen shows it over others instead of waiting for them; "about" is passed on to its view.</summary>
public readonly record struct PopupData(PopupType type, bool isPlayAnim, bool forceOpen, object? about = null);
