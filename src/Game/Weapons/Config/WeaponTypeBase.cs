namespace Wickward.Game;

/// <summary>A kind of weapon. Each has one slot for one of its pieces; the sub type is the piece.</summary>
public sealed class WeaponTypeBase
{
    public int id;
    public string name = "";
    public SpriteFrame? uiIcon;
    public List<WeaponSubType> subTypes = [];
}
