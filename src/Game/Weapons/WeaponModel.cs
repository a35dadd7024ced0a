namespace Wickward.Game;

/// <summary>The weapon in hand, and the one that is offered for it.</summary>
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

    /// <summary>A type that this version does not have would leave the hero without a weapon.</summary>
    static int Known(int id) => config.GetWeaponTypeBase(id) != null ? id : 0;

    public static void UpdateCurrentWeaponId(int weaponId)
    {
        m_currentWeaponId = Known(weaponId);
        Store.SetInt(M_KEY_CURRENT_WEAPON_ID, m_currentWeaponId);
        Store.Save();
    }

    public static int[] GetWeaponPool()
    {
        var pool = new int[config.weaponTypeBases.Count];
        for (var i = 0; i < pool.Length; i++) pool[i] = config.weaponTypeBases[i].id;
        return pool;
    }
}
