namespace Wickward.Game;

/// <summary>All pieces, in the order in which they are listed; the first of a weapon type is the one that everybody has.</summary>
public sealed class EquipmentConfigObject : ConfigObject
{
    public List<EquipmentTypeBase> m_equipmentType = [];
    /// <summary>Whatever a piece can do, each step of its rarity brings this as well.</summary>
    public GenericModifier m_eachRarity = new();
    /// <summary>One row for each level; the last one is the highest level.</summary>
    public List<EquipmentSlotUpgradeInfo> m_slotUpgradeInfo = [];
    public List<EquipmentUpgradeScrollInfo> m_equipmentUpgradeScrollRequirement = [];

    public EquipmentTypeBase GetEquipment(int id) => m_equipmentType.Find(type => type.id == id) ?? throw new KeyNotFoundException($"no piece of equipment {id} in {nameof(EquipmentConfigObject)}");
}
