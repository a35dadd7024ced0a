namespace Wickward.Game;

/// <summary>The numbers of one weapon type. What each value means is told by the weapon's view.</summary>
public sealed class WeaponStatsInfo
{
    public int weaponType;
    public float basePower;
    public float[] values = [];
    /// <summary>What the weapon may do to its bearer: hold him on the ground, hold him in the air.</summary>
    public WeaponInteractive[] playerInteractives = [];
}
