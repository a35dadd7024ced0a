namespace Wickward.Game;

/// <summary>Carries the wish to strike from the button to the weapon in the hero's hand.</summary>
public static class WeaponController
{
    public static event Action? fightActionEvent;
    public static event Action? canceledFightButtonEvent;
    public static event Action<int>? updateCurrentWeaponIdEvent;

    public static void FightAction() => Events.Raise(fightActionEvent);
    public static void CanceledFightButton() => Events.Raise(canceledFightButtonEvent);
    internal static void CurrentWeaponChanged(int weaponId) => Events.Raise(updateCurrentWeaponIdEvent, weaponId);
}
