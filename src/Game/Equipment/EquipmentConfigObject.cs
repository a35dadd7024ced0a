namespace Wickward.Game;

/// <summary>All pieces, in the order in which they are listed; the first of a weapon type is the one that everybody has.</summary>
public sealed class EquipmentConfigObject : ConfigObject
{
    public List<EquipmentTypeBase> m_equipmentType = [];

    public EquipmentTypeBase GetEquipment(int id) => m_equipmentType.Find(type => type.id == id) ?? throw new KeyNotFoundException($"no piece of equipment {id} in {nameof(EquipmentConfigObject)}");
}
