namespace Wickward.Game;

/// <summary>Changes the background in old rooms, each of which can have a season of its own.</summary>
public sealed class STObjectChangeBackground : ObjectChangeBackground;
