namespace Wickward.Game;

/// <summary>An attack with the weapon itself.</summary>
public sealed class MeleeAttackInfo : WeaponAttackInfo
{
    public AttackHitbox attackArea = new();
    /// <summary>Seconds for which it strikes; from the clip that shows it.</summary>
    public float timeCheckingDamage;
}
