namespace Wickward.Game;

/// <summary>How the weapons look in the hand, and which view fights with each.</summary>
public sealed class WeaponSkeletonConfigObject
{
    public List<WeaponSkeletonInfo> skeletonInfos = [];

    public WeaponSkeletonInfo? GetWeaponSkeletonInfo(int weaponId) => skeletonInfos.FindLast(info => info.weaponType == weaponId);
}
