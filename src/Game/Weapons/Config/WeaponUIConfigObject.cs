namespace Wickward.Game;

public sealed class WeaponUIConfigObject
{
    public List<WeaponUIInfo> weaponUIInfos = [];

    public WeaponUIInfo? GetUIInfo(int weaponTypeId, int subTypeId) => weaponUIInfos.Find(info => info.weaponType == weaponTypeId && info.weaponSubtype == subTypeId);
}
