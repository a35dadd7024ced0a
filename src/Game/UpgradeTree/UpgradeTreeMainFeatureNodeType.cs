namespace Wickward.Game;

/// <summary>Main nodes of the tree. Two of them teach all heroes something that a class can do.</summary>
public enum UpgradeTreeMainFeatureNodeType { ClassRangeUnlocked, MagnetUnlock, ClassAssassinUnlock }
