namespace Wickward.Game;

/// <summary>All weapons: types, their numbers, and the pieces of each.</summary>
public sealed class WeaponConfigObject : ConfigObject
{
    public List<WeaponTypeInfo> weaponTypes = [];
    public List<WeaponStatsInfo> statsInfos = [];
    public List<WeaponSubTypeInfo> subTypes = [];

    public WeaponTypeInfo? GetWeaponTypeBase(int id) => weaponTypes.Find(type => type.id == id);
    public WeaponStatsInfo? GetWeaponStatsInfo(int id) => statsInfos.Find(info => info.weaponType == id);
    public WeaponSubTypeInfo? GetSubType(int equipmentId) => subTypes.Find(info => info.equipmentId == equipmentId);
}
