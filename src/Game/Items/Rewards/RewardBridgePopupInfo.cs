namespace Wickward.Game;

/// <summary>Content of the popup of rewards. After a chest it names the kind, so that the popup can offer another one.</summary>
public sealed record RewardBridgePopupInfo(List<RewardBridgeInfo> lines, ShopEquipmentType? chest);
