namespace Wickward.Game;

/// <summary>What is worn of each weapon type. Saved with every change.</summary>
static class EquipmentModel
{
    const string S_EQUIP_SLOT_KEY = "EQUIPMENT_SLOT_DATA";

    public static readonly Dictionary<int, EquipSlotData> equipSlotData = [];

    /// <summary>What cannot be read costs only itself. A slot that lost its piece keeps its level and holds the first one again.</summary>
    public static void Load()
    {
        foreach (var entry in Store.GetText(S_EQUIP_SLOT_KEY).Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (!ReadSlot(entry)) Store.KeepDamaged(S_EQUIP_SLOT_KEY, $"'{entry}'");
    }

    public static void Save()
    {
        Store.SetText(S_EQUIP_SLOT_KEY, string.Join(';', equipSlotData.Select(slot => $"{slot.Key}:{slot.Value.level}/{slot.Value.equipmentId}/{slot.Value.rarityId}")));
        Store.Save();
    }

    static bool ReadSlot(string entry)
    {
        if (entry.Split(':') is not [var type, var text] || !int.TryParse(type, out var weaponType) || !equipSlotData.TryGetValue(weaponType, out var slot)
            || text.Split('/') is not [var levelText, var piece, var rarity] || !int.TryParse(levelText, out var level)) return false;
        slot.level = Math.Max(level, 1);
        if (!int.TryParse(piece, out var equipmentId) || !EquipmentBridge.HasEquipment(equipmentId) || EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType != weaponType
            || !int.TryParse(rarity, out var rarityId) || ItemBridge.GetRarityInfo(rarityId) == null) return false;
        (slot.equipmentId, slot.rarityId) = (equipmentId, rarityId);
        return true;
    }
}
