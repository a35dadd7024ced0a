namespace Wickward.Game;

public static partial class WeaponBridge
{
    public static int GetCurrentWeaponId() => 0;
    public static void UpdateCurrentWeaponId(int weaponId) => Unbuilt.Note("weapons");
    public static string GetCurrentWeaponSkeletonName() => GetWeaponSkeletonName(GetCurrentWeaponId(), 0);
    public static string GetWeaponSkeletonName(int weaponId, int subTypeId) => $"weapon-{1000 + 10 * weaponId + subTypeId}";
    public static SpriteFrame? GetWeaponBaseIcon(int weaponId) => null;
    public static void ApplyWeaponSaveData() { }
    public static void SaveAllWeaponSaveData() { }
    public static void CleanWeaponEquipmentData() { }
}
