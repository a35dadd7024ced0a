namespace Wickward.Game;

/// <summary>The notes that raise the slot of one weapon type.</summary>
public sealed class EquipmentUpgradeScrollInfo
{
    public int weaponType, scrollItemId;
}
