namespace Wickward.Game;

/// <summary>Which tin stands on the table. Stamina has none yet.</summary>
public enum BonusResourceCategory { Gold, Diamond, Stamina }
