namespace Wickward.Game;

/// <summary>How a kind of weapon moves and where it strikes: the same for all its pieces, each of which adds a view of its own beside it.</summary>
public sealed class WeaponMoves : Component
{
    /// <summary>Share of the running speed that a blow leaves.</summary>
    public float fightMoveRatio = 1;
    public float hitKnockbackStrength;
    /// <summary>The largest enemy shot that a blow destroys.</summary>
    public ProjectileBlockingTier blockingTier;
    /// <summary>Sound of a blow that meets something.</summary>
    public string hitSfx = "";
    public List<WeaponMeleeComboProperty> combos = [];
}
