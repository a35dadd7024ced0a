namespace Wickward.Game;

/// <summary>Weapons with a special look that the player owns, and the one that came last.</summary>
static partial class WeaponModel
{
    const string KEY_PREMIUM_WEAPON_ID_LIST = "weapon-premium-weapon-id-list";

    public static int m_cachedPremiumWeaponIdLastRun;
    public static List<int> m_premiumSkinWeaponIdList { get; private set; } = [];

    static void LoadPremiumSkins()
    {
        m_cachedPremiumWeaponIdLastRun = 0;
        m_premiumSkinWeaponIdList = ModuleDataUtils.GetListWithConverter<int>(KEY_PREMIUM_WEAPON_ID_LIST);
    }

    public static void AddPremiumSkinWeaponId(int weaponId)
    {
        if (m_premiumSkinWeaponIdList.Contains(weaponId)) return;
        m_cachedPremiumWeaponIdLastRun = weaponId;
        m_premiumSkinWeaponIdList.Add(weaponId);
        SaveData();
    }
}
