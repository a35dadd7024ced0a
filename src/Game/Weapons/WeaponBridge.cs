namespace Wickward.Game;

public static partial class WeaponBridge
{
    public static void Init(WeaponConfigObject configObject) => WeaponModel.Init(configObject);

    public static int GetCurrentWeaponId() => WeaponModel.m_currentWeaponId;

    public static void UpdateCurrentWeaponId(int weaponId)
    {
        WeaponModel.Update(weaponId);
        WeaponController.CurrentWeaponChanged(WeaponModel.m_currentWeaponId);
    }

    public static string GetCurrentWeaponSkeletonName() => $"weapon-{EquipmentBridge.GetCurrentEquipmentId(GetCurrentWeaponId())}";
    public static string GetWeaponSkeletonName(int weaponId, int subTypeId) => $"weapon-{1000 + 10 * weaponId + subTypeId}";
    public static SpriteFrame? GetWeaponBaseIcon(int weaponId) => WeaponModel.config.GetWeaponTypeBase(weaponId)?.uiIcon;
    public static void ApplyWeaponSaveData() => WeaponModel.ApplyRun();
    public static void SaveAllWeaponSaveData() => WeaponModel.SaveRun();
    public static void CleanWeaponEquipmentData() => WeaponModel.CleanRun();
}
