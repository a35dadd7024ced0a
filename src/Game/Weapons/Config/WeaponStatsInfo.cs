namespace Wickward.Game;

/// <summary>The numbers of one weapon type, or of pieces that fight in another way than the rest of it.</summary>
public sealed class WeaponStatsInfo
{
    public int weaponType;
    /// <summary>Pieces for which the numbers hold; empty for the whole type.</summary>
    public int[] weaponSubTypes = [];
    /// <summary>Damage on top of every hit, before criticals.</summary>
    public float basePower = 1;
    /// <summary>Worth of one stroke, for comparing weapons: the share of the hero's strength in all its hits, and how many these are.</summary>
    public float strokeShare = 1;
    public int strokeHits = 1;
    /// <summary>What the weapon may do to its bearer.</summary>
    public WeaponInteractive[] playerInteractives = [];
    /// <summary>Numbers of the type; the weapon's view tells what each place means.</summary>
    public List<WeaponPropertyConfig> values = [];
}
