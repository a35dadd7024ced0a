namespace Wickward.Game;

/// <summary>One step of a combo: how it moves, where it strikes, what it allows.</summary>
public sealed class WeaponMeleeComboProperty
{
    public string animation = "";
    /// <summary>In its place when the hero is in the air or dashing; empty = the same.</summary>
    public string airAnimation = "", dashAnimation = "";
    public AttackHitbox attackHitbox = new();
    public string attackSfx = "";
    /// <summary>A dash breaks it off; it can begin in a dash; no jump while it lasts; it goes on and on.</summary>
    public bool cancelOnDash, canDashAttack, lockJump, loop;
}
