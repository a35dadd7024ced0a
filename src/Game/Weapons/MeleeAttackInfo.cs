namespace Wickward.Game;

/// <summary>The numbers of one attack, made once for each step.</summary>
public sealed class MeleeAttackInfo
{
    public float damageModifier = 1;
    /// <summary>Every hit is critical.</summary>
    public bool isWeaponCrit;
    /// <summary>A primed hero makes it critical.</summary>
    public bool affectedByCharged = true;
    public float knockbackStrength;
    public int manaHealPerAttack;
    public float cooldownOnHit;
    public bool isHeavyAttack;
    public WeaponMeleeComboProperty step = null!;
}
