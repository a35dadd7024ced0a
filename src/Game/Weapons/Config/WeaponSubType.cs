namespace Wickward.Game;

public sealed class WeaponSubType
{
    public int id;
    public string subTypeName = "";
}
