namespace Wickward.Game;

/// <summary>Carries the wish to strike from the button to the weapon in the hero's hand, and gives him another one.</summary>
public static class WeaponController
{
    public static Signal fightActionEvent = new();
    public static Signal canceledFightButtonEvent = new();
    /// <summary>The hero takes up a weapon, also when it is the same again.</summary>
    public static Signal<int> updateCurrentWeaponIdEvent = new();

    public static void FightAction() => fightActionEvent.Raise();
    public static void CanceledFightButton() => canceledFightButtonEvent.Raise();

    public static void UpdateCurrentWeaponId(int weaponId)
    {
        WeaponModel.UpdateCurrentWeaponId(weaponId);
        updateCurrentWeaponIdEvent.Raise(WeaponModel.m_currentWeaponId);
        // Each piece brings health and armour of its own.
        CharacterStatsBridge.ReCalculateAllStats();
    }

    /// <summary>Offers the player this weapon for the one in hand.</summary>
    public static void UpdateSwitchWeaponId(int weaponId) => MainController.OpenPopup(PopupType.WeaponSwitch, weaponId);
}
