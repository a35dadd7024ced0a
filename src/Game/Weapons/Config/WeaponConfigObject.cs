namespace Wickward.Game;

/// <summary>All weapons: the types, what the pieces of each look like and fight with, their numbers, names and pictures.</summary>
public sealed class WeaponConfigObject : ConfigObject
{
    /// <summary>Kinds of weapon, in the order in which they are offered.</summary>
    public List<WeaponTypeBase> weaponTypeBases = [];
    public WeaponSkeletonConfigObject skeletonConfigObject = new();
    public WeaponStatsConfigObject statsConfigObject = new();
    public WeaponUIConfigObject uiConfigObject = new();

    public WeaponTypeBase? GetWeaponTypeBase(int weaponId) => weaponTypeBases.Find(type => type.id == weaponId);
}
