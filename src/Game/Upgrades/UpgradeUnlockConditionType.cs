namespace Wickward.Game;

/// <summary>What opens an upgrade: levels of all together, or of one other.</summary>
public enum UpgradeUnlockConditionType { UpgradeLevel, OtherUpgradeLevel }
