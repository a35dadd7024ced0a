namespace Wickward.Game;

/// <summary>Motions of the full-screen mask.</summary>
public enum MaskTransitionType { TopRightToBottomLeft = 0, FullScreenFading = 3, FullScreenFadingIn = 4, FullScreenFadingOut = 5, BottomLeftToTopRight = 6 }
