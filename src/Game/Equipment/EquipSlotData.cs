namespace Wickward.Game;

/// <summary>Level of a weapon type's slot, and the piece that is worn in it.</summary>
public sealed class EquipSlotData
{
    public int level = 1;
    public int equipmentId;
    public int rarityId;
}
