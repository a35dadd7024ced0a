namespace Wickward.Game;

/// <summary>The hero's magic power and luck of one moment. What he sends out strikes with them, whatever becomes of him meanwhile.</summary>
public readonly struct HeroMagic
{
    readonly float m_critChance, m_critDamage, m_superChance, m_superDamage;

    public static HeroMagic Now => new(CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.Intelligent));

    public float Wit { get; }
    public float Power { get; }

    HeroMagic(float wit)
    {
        (Wit, Power) = (wit, CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.MagicPower, wit));
        (m_critChance, m_critDamage) = (CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.CriticalChance), CharacterStatsBridge.CriticalFactor);
        (m_superChance, m_superDamage) = (CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.SuperCritChance), CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.SuperCriticalDamage));
    }

    /// <summary>Makes one hit. Luck alone makes it critical; only an attack that is critical anyway can become more than that.</summary>
    public DamageDealerInfo Hit(float damage, AttackType type, bool isCritical = false, float knockbackStrength = 0)
    {
        var hit = new DamageDealerInfo { attacker = RLPlayerController.Current?.Object, type = type, knockbackStrength = knockbackStrength };
        hit.magicalDamage = (int)MathF.Round(Roll(damage, isCritical, hit));
        return hit;
    }

    /// <summary>Returns the damage after the dice, and tells the hit how they fell.</summary>
    public float Roll(float damage, bool isCritical, DamageDealerInfo hit)
    {
        hit.isCritical = Chance.Roll(m_critChance) || isCritical;
        hit.isSuperCritical = isCritical && Chance.Roll(m_superChance + 0.5f * m_critChance);
        return damage * (hit.isCritical ? m_critDamage : 1) * (hit.isSuperCritical ? m_superDamage : 1);
    }
}
