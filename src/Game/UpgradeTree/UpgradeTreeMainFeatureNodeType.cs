namespace Wickward.Game;

/// <summary>What the main nodes of the tree teach. Two of them are lessons of a class that everybody may attend.</summary>
public enum UpgradeTreeMainFeatureNodeType { ClassRangeUnlocked, MagnetUnlock, ClassAssassinUnlock }
