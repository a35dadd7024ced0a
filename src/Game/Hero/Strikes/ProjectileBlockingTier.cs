namespace Wickward.Game;

/// <summary>The largest enemy shot that a blow destroys.</summary>
public enum ProjectileBlockingTier { None, MidSized, Large, Special }
