namespace Wickward.Game;

/// <summary>Asks for the bar of one resource at the top of the screen: shown or not, at which place (-1 = where it is), with or without its plus button.</summary>
public readonly record struct ResourceBarActiveData(int resourceId, bool isActive, int positionIndex = -1, bool isActiveAddButton = true);
