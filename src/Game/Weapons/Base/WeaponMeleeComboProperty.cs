namespace Wickward.Game;

/// <summary>A step of a combo: how it moves, where it strikes, what it allows.</summary>
public sealed class WeaponMeleeComboProperty
{
    public string animation = "";
    /// <summary>Clips for the air and for a dash; empty = as on the ground.</summary>
    public string airAnimation = "", dashAnimation = "";
    public AttackHitbox attackHitbox = new();
    public string attackSfx = "";
    /// <summary>Whether a dash breaks the step off, whether it can begin in a dash, whether it allows no jump, and whether its clip repeats.</summary>
    public bool cancelOnDash, canDashAttack, lockJump, loop;
}
