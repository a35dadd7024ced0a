namespace Wickward.Game;

/// <summary>Request for the bar of a resource at the top of the screen: shown or not, at which place (-1 keeps it), with or without its plus button.</summary>
public readonly record struct ResourceBarActiveData(int resourceId, bool isActive, int positionIndex = -1, bool isActiveAddButton = true);
