namespace Wickward.Game;

/// <summary>Table of all pieces in the order of lists. The first of each weapon type is what players begin with.</summary>
public sealed class EquipmentConfigObject : ConfigObject
{
    public List<EquipmentTypeBase> m_equipmentType = [];
    /// <summary>Added for each step of rarity, whatever else the piece can do.</summary>
    public GenericModifier m_eachRarity = new();
    /// <summary>Prices by level; the last row is the highest level.</summary>
    public List<EquipmentSlotUpgradeInfo> m_slotUpgradeInfo = [];
    public List<EquipmentUpgradeScrollInfo> m_equipmentUpgradeScrollRequirement = [];

    public EquipmentTypeBase GetEquipment(int id) => m_equipmentType.Find(type => type.id == id) ?? throw new KeyNotFoundException($"no piece of equipment {id} in {nameof(EquipmentConfigObject)}");
}
