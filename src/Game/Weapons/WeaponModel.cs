namespace Wickward.Game;

/// <summary>The weapon in hand, and the one of a broken-off run.</summary>
static partial class WeaponModel
{
    const string M_KEY_CURRENT_WEAPON_ID = "weapon-current-weapon-id", KEY_LAST_SAVE_WEAPON_ID = "weapon-last-save-weapon-id",
        KEY_REMAINING_HIT_TO_CRITICAL = "weapon-bow-remaining-hit-to-critical";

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

    public static void Update(int weaponId)
    {
        m_currentWeaponId = Known(weaponId);
        Store.SetInt(M_KEY_CURRENT_WEAPON_ID, m_currentWeaponId);
        Store.Save();
    }

    public static void SaveRun()
    {
        Store.SetInt(KEY_LAST_SAVE_WEAPON_ID, m_currentWeaponId);
        Store.Save();
    }

    public static void ApplyRun() => Update(Store.GetInt(KEY_LAST_SAVE_WEAPON_ID));

    public static void CleanRun()
    {
        Store.SetInt(KEY_REMAINING_HIT_TO_CRITICAL, -1);
        Store.Save();
    }
}
