namespace Wickward.Game;

/// <summary>How the full-screen mask moves.</summary>
public enum MaskTransitionType { TopRightToBottomLeft = 0, FullScreenFading = 3, FullScreenFadingIn = 4, FullScreenFadingOut = 5, BottomLeftToTopRight = 6 }
