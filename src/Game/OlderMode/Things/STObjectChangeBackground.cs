namespace Wickward.Game;

/// <summary>The older rooms look out at a season of their own each.</summary>
public sealed class STObjectChangeBackground : ObjectChangeBackground;
