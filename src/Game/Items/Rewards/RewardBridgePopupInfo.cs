namespace Wickward.Game;

/// <summary>What was paid, to be shown; after a chest, which one: another one waits.</summary>
public sealed record RewardBridgePopupInfo(List<RewardBridgeInfo> lines, ShopEquipmentType? chest);
