namespace Wickward.Game;

/// <summary>
/// Content of the popup of rewards. After a chest it names the kind, so that the popup can offer another one. A reward that comes by itself
/// brings the key of a sentence that says what it is for.
/// </summary>
public sealed record RewardBridgePopupInfo(List<RewardBridgeInfo> lines, ShopEquipmentType? chest, string reason = "");
