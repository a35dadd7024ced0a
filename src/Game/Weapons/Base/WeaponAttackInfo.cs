namespace Wickward.Game;

/// <summary>The numbers of one attack, made once for each step or shot.</summary>
public class WeaponAttackInfo
{
    public float damageModifier = 1;
    /// <summary>Makes every hit critical.</summary>
    public bool isWeaponCrit;
    /// <summary>Becomes critical when the hero is charged.</summary>
    public bool affectedByCharged = true;
    public float knockbackStrength;
    public int manaHealPerAttack;
    /// <summary>What a hit takes off the talent's cooldown.</summary>
    public float cooldownOnHit;
    public bool isHeavyAttack;
    /// <summary>Number of the blow, shared by all hits that one press has brought.</summary>
    public long blow;
}
