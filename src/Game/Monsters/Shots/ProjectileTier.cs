namespace Wickward.Game;

/// <summary>How much it takes to strike a shot out of the air.</summary>
public enum ProjectileTier { Cursed, MidSized, Large, Special }
