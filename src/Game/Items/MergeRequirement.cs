namespace Wickward.Game;

/// <summary>Which pieces a merge accepts as material; None means that this rarity cannot be merged.</summary>
[Flags]
public enum MergeRequirement { None = 0, Rarity = 2, Equipment = 4, Type = 8 }
