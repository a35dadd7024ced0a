namespace Wickward.Game;

/// <summary>Something in a floor's file that cannot be read as it stands.</summary>
public readonly record struct FloorFault(string Path, string Text);
