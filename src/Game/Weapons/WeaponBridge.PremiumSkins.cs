namespace Wickward.Game;

public static partial class WeaponBridge
{
    /// <summary>Gives the player the special look of a weapon.</summary>
    public static void AddPremiumSkinWeaponId(int weaponId) => WeaponModel.AddPremiumSkinWeaponId(weaponId);
    /// <summary>Weapon look won in the last run and not shown yet; 0 = none.</summary>
    public static int GetCachedPremiumWeaponIdLastRun() => WeaponModel.m_cachedPremiumWeaponIdLastRun;
    public static void ClearCachedPremiumWeaponIdLastRun() => WeaponModel.m_cachedPremiumWeaponIdLastRun = 0;
    /// <summary>Opens the Fitting Room for this skin.</summary>
    public static void UpdateSelectedPremiumSkinId(int skinId) => MainController.OpenPopup(PopupType.PremiumSkin, skinId);
}
