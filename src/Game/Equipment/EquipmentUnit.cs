namespace Wickward.Game;

/// <summary>A single piece out of a stack. In a stack that is worn, the first piece is the worn one.</summary>
public readonly record struct EquipmentUnit(int equipmentId, int rarityId, int number = 0, bool worn = false)
{
    public int WeaponType => EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType;
    /// <summary>True when it is rarer than what its class carries.</summary>
    public bool IsBetter => rarityId > EquipmentBridge.GetCurrentRarity(WeaponType);
}
