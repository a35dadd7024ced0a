namespace Wickward.Game;

/// <summary>An attack with the weapon itself.</summary>
public sealed class MeleeAttackInfo : WeaponAttackInfo
{
    public AttackHitbox attackArea = new();
    /// <summary>Seconds for which it strikes; 0 = as the clip shows it.</summary>
    public float timeCheckingDamage;
}
