namespace Wickward.Game;

/// <summary>What is worn of one weapon type.</summary>
public sealed class EquipSlotData
{
    public int level = 1;
    public int equipmentId;
    public int rarityId;
}
