namespace Wickward.Game;

/// <summary>Stats that the small nodes add with each level.</summary>
public enum UpgradeTreeSubFeatureNodeType { Up1Vitality, Up1Strength, Up1Intelligent }
