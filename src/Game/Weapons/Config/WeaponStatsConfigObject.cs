namespace Wickward.Game;

public sealed class WeaponStatsConfigObject
{
    public List<WeaponStatsInfo> statsInfos = [];

    public WeaponStatsInfo? GetWeaponStatsInfo(int weaponId) => statsInfos.Find(info => info.weaponType == weaponId);
}
