namespace Wickward.Game;

/// <summary>The tin that a popup shows. There is none for stamina.</summary>
public enum BonusResourceCategory { Gold, Diamond, Stamina }
