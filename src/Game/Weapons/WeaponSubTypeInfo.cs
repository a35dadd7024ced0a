namespace Wickward.Game;

/// <summary>One piece: what it looks like in the hand, and what fights with it.</summary>
public sealed class WeaponSubTypeInfo
{
    public int equipmentId;
    public Template layout = null!;
}
