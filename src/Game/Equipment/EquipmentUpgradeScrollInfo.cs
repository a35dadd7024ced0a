namespace Wickward.Game;

/// <summary>Item of the notes that raise the slot of a weapon type.</summary>
public sealed class EquipmentUpgradeScrollInfo
{
    public int weaponType, scrollItemId;
}
