namespace Wickward.Game;

/// <summary>One piece out of a stack. Of a stack that is worn it is the first.</summary>
public readonly record struct EquipmentUnit(int equipmentId, int rarityId, int number = 0, bool worn = false)
{
    public int WeaponType => EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType;
}
