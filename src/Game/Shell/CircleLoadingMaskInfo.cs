namespace Wickward.Game;

public readonly record struct CircleLoadingMaskInfo(bool active, CircleLoadingMaskType maskType, int childIndex);
