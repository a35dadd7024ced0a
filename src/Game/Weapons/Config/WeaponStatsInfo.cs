namespace Wickward.Game;

/// <summary>The numbers of one weapon type, or of pieces that fight in another way than the rest of it.</summary>
public sealed class WeaponStatsInfo
{
    public int weaponType;
    /// <summary>Empty for those of the whole type.</summary>
    public int[] weaponSubTypes = [];
    /// <summary>On top of every hit, before criticals.</summary>
    public float basePower = 1;
    /// <summary>What one stroke of its speed comes to, for whoever compares weapons: the share of the hero's strength in all its hits, and how many these are.</summary>
    public float strokeShare = 1;
    public int strokeHits = 1;
    /// <summary>What the weapon may do to its bearer.</summary>
    public WeaponInteractive[] playerInteractives = [];
    /// <summary>Read by place; what each place means is told by the weapon's view.</summary>
    public List<WeaponPropertyConfig> values = [];
}
