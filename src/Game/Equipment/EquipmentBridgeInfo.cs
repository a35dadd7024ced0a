namespace Wickward.Game;

/// <summary>Some pieces of one kind and rarity: a stack, or a change of one.</summary>
public record struct EquipmentBridgeInfo(int equipmentId, int rarityId, int amount = 0, bool hasEquip = false);
