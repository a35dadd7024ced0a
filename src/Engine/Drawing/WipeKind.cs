namespace Wickward.Engine;

/// <summary>How darkness closes over the picture.</summary>
public enum WipeKind { Fade, TopRightToBottomLeft, BottomLeftToTopRight, Circle }
