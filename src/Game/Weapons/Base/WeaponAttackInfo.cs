namespace Wickward.Game;

/// <summary>The numbers of one attack, made once for each step or shot.</summary>
public class WeaponAttackInfo
{
    public float damageModifier = 1;
    /// <summary>The hero's when the blow began: what makes one blow stronger does so for everybody whom it meets.</summary>
    public float strength;
    /// <summary>Every hit is critical.</summary>
    public bool isWeaponCrit;
    /// <summary>A charged hero makes it critical.</summary>
    public bool affectedByCharged = true;
    public float knockbackStrength;
    public int manaHealPerAttack;
    /// <summary>What a hit takes off the talent's wait.</summary>
    public float cooldownOnHit;
    public bool isHeavyAttack;
    /// <summary>Of the swing that it belongs to, where one swing strikes several times.</summary>
    public long blow;
    /// <summary>The game holds its breath when it lands. Off for shots and for blows that follow each other without end.</summary>
    public bool hasHitStop = true;
}
