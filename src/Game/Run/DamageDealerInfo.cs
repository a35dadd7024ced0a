namespace Wickward.Game;

/// <summary>One hit: who dealt it, what it carries, what it does to the one who is struck.</summary>
public sealed class DamageDealerInfo
{
    public int physicalDamage;
    public int magicalDamage;
    public bool isCritical;
    public bool isSuperCritical;
    /// <summary>Its place gives the direction of the shove; the hero's hits carry the hero.</summary>
    public SceneObject? attacker;
    /// <summary>Place of the source, for when the attacker is gone.</summary>
    public Vector2 lastPos;
    /// <summary>From a fixed object of the level: spikes, saws, lasers.</summary>
    public bool isStaticSpike;
    public float knockbackStrength;
    /// <summary>A landed hit brings a talent that counts hits this much nearer.</summary>
    public float cooldownOnHit;
    public List<(int statusId, float duration)> statusEffects = [];
    public bool isHeavyAttack;
    public AttackType type;
    /// <summary>Hits of one blow have the same number; 0 = it strikes only once.</summary>
    public long blow;
    /// <summary>The hero has several colliders and stays in touch: until then the same hit does not hurt him again.</summary>
    public double restsUntil;

    public bool isNull => !attacker.IsAlive();

    public DamageDealerInfo() { }

    /// <summary>The same hit, for somebody who changes it. The status effects are shared with the original.</summary>
    public DamageDealerInfo Copy() => (DamageDealerInfo)MemberwiseClone();

    /// <summary>For passing a hit on to another: it counts as a weapon's, and brings no talent nearer a second time.</summary>
    public DamageDealerInfo(DamageDealerInfo info)
    {
        physicalDamage = info.physicalDamage;
        magicalDamage = info.magicalDamage;
        isCritical = info.isCritical;
        isSuperCritical = info.isSuperCritical;
        attacker = info.attacker;
        lastPos = info.lastPos;
        isStaticSpike = info.isStaticSpike;
        knockbackStrength = info.knockbackStrength;
        statusEffects = info.statusEffects;
        isHeavyAttack = info.isHeavyAttack;
        blow = info.blow;
    }
}
