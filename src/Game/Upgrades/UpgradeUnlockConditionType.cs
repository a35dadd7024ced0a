namespace Wickward.Game;

/// <summary>Which levels unlock an upgrade: those of all together, or of another one.</summary>
public enum UpgradeUnlockConditionType { UpgradeLevel, OtherUpgradeLevel }
