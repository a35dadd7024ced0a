namespace Wickward.Game;

/// <summary>Weapons owned and worn. For a new player: the first piece of each weapon type, common, on a slot of level 1.</summary>
public static partial class EquipmentBridge
{
    public static int GetCurrentEquipmentSubtype(int weaponTypeId) => weaponTypeId == 2 ? 2 : 0;
    public static int GetCurrentEquipmentId(int weaponTypeId) => 1000 + 10 * weaponTypeId + GetCurrentEquipmentSubtype(weaponTypeId);
    public static void CleanAdsSlotRarity() { }
    public static void UpdateNotificationState() { }
}
