namespace Wickward.Game;

/// <summary>The weapon of a run that was broken off.</summary>
static class WeaponSaveGameModel
{
    const string KEY_LAST_SAVE_WEAPON_ID = "weapon-last-save-weapon-id", KEY_REMAINING_HIT_TO_CRITICAL = "weapon-bow-remaining-hit-to-critical";

    public static int m_lastSaveWeaponId { get; private set; }
    public static int m_lastSaveRemainingHitToCritical { get; private set; } = WeaponBowController.None;

    public static void LoadData()
    {
        m_lastSaveWeaponId = Store.GetInt(KEY_LAST_SAVE_WEAPON_ID);
        m_lastSaveRemainingHitToCritical = Store.GetInt(KEY_REMAINING_HIT_TO_CRITICAL, WeaponBowController.None);
    }

    public static void Update(int weaponId, int remainingHitToCritical)
    {
        (m_lastSaveWeaponId, m_lastSaveRemainingHitToCritical) = (weaponId, remainingHitToCritical);
        Store.SetInt(KEY_LAST_SAVE_WEAPON_ID, weaponId);
        Store.SetInt(KEY_REMAINING_HIT_TO_CRITICAL, remainingHitToCritical);
        Store.Save();
    }
}
