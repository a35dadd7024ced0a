namespace Wickward.Game;

public sealed class WeaponStatsConfigObject
{
    public List<WeaponStatsInfo> statsInfos = [];

    /// <summary>The numbers of this piece, or those that the rest of its type share.</summary>
    public WeaponStatsInfo? GetWeaponStatsInfo(int weaponId, int subType) =>
        statsInfos.Find(info => info.weaponType == weaponId && Array.IndexOf(info.weaponSubTypes, subType) >= 0) ?? statsInfos.Find(info => info.weaponType == weaponId && info.weaponSubTypes.Length == 0);
}
