namespace Wickward.Game;

/// <summary>What the popup of rewards shows; after a chest also which kind, so that it can offer another one.</summary>
public sealed record RewardBridgePopupInfo(List<RewardBridgeInfo> lines, ShopEquipmentType? chest);
