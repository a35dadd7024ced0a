namespace Wickward.Game;

/// <summary>One step of a combo: how it moves, where it strikes, what it allows.</summary>
public sealed class WeaponMeleeComboProperty
{
    public string animation = "";
    /// <summary>In its place when the hero is in the air or dashing; empty = the same.</summary>
    public string airAnimation = "", dashAnimation = "";
    /// <summary>The struck box, seen from the feet of a hero who looks right.</summary>
    public Vector2 hitboxOffset, hitboxSize = new(2, 2);
    public string attackSfx = "";
    public bool cancelOnDash, canDashAttack, lockJump, loop;
}
