namespace Wickward.Game;

/// <summary>How a piece is offered: names are keys of texts.</summary>
public sealed class WeaponUIInfo
{
    public int weaponType, weaponSubtype;
    public string generalName = "", generalDescription = "";
    public SpriteFrame? icon200x200, icon70x70, objectIcon;
}
