namespace Wickward.Game;

/// <summary>The weapon in hand, which is saved, and the config of all weapons.</summary>
static partial class WeaponModel
{
    const string M_KEY_CURRENT_WEAPON_ID = "weapon-current-weapon-id";

    public static WeaponConfigObject config { get; private set; } = new();
    public static int m_currentWeaponId { get; private set; }

    public static void Init(WeaponConfigObject weaponConfig)
    {
        config = weaponConfig;
        m_currentWeaponId = Known(Store.GetInt(M_KEY_CURRENT_WEAPON_ID));
        LoadPremiumSkins();
    }

    /// <summary>Replaces a type that this version does not have by type 0, lest the hero stand without a weapon.</summary>
    static int Known(int id) => config.GetWeaponTypeBase(id) != null ? id : 0;

    public static void UpdateCurrentWeaponId(int weaponId)
    {
        m_currentWeaponId = Known(weaponId);
        SaveData();
    }

    static void SaveData()
    {
        Store.SetInt(M_KEY_CURRENT_WEAPON_ID, m_currentWeaponId);
        ModuleDataUtils.SetListWithConverter(KEY_PREMIUM_WEAPON_ID_LIST, m_premiumSkinWeaponIdList);
        Store.Save();
    }

    public static int[] GetWeaponPool()
    {
        var pool = new int[config.weaponTypeBases.Count];
        for (var i = 0; i < pool.Length; i++) pool[i] = config.weaponTypeBases[i].id;
        return pool;
    }
}
