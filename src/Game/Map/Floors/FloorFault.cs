namespace Wickward.Game;

/// <summary>A mistake in a floor's file, with its place there.</summary>
public readonly record struct FloorFault(string Path, string Text);
