namespace Wickward.Game;

/// <summary>Carries the wish to strike from the button to the weapon in the hero's hand, and gives him another one.</summary>
public static class WeaponController
{
    public static event Action? fightActionEvent;
    public static event Action? canceledFightButtonEvent;
    /// <summary>Also when it is the same again: he takes it up anew.</summary>
    public static event Action<int>? updateCurrentWeaponIdEvent;

    public static void FightAction() => Events.Raise(fightActionEvent);
    public static void CanceledFightButton() => Events.Raise(canceledFightButtonEvent);

    public static void UpdateCurrentWeaponId(int weaponId)
    {
        WeaponModel.UpdateCurrentWeaponId(weaponId);
        Events.Raise(updateCurrentWeaponIdEvent, WeaponModel.m_currentWeaponId);
    }

    /// <summary>The one that lies there to be taken.</summary>
    public static void UpdateSwitchWeaponId(int weaponId) => WeaponModel.m_switchWeaponId = weaponId;
}
