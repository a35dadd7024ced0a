namespace Wickward.Game;

/// <summary>A circle over the screen while something loads.</summary>
public readonly record struct CircleLoadingMaskInfo(bool active, CircleLoadingMaskType maskType, int childIndex);
