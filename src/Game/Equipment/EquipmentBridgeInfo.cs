namespace Wickward.Game;

/// <summary>A stack of equal pieces, or a change of one.</summary>
public record struct EquipmentBridgeInfo(int equipmentId, int rarityId, int amount = 0, bool hasEquip = false);
