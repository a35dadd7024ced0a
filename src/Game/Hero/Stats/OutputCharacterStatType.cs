namespace Wickward.Game;

/// <summary>Derived quantities, always computed over a base that the caller brings.</summary>
public enum OutputCharacterStatType
{
    None = -1, MaxHP = 0, MaxMP = 1, CurrentHP = 2, CurrentMP = 3, WeaponDamage = 4, MagicPower = 5, CriticalDamage = 6,
    AttackSpeed = 7, ImmunityTime = 10, Knockback = 11, LifestealRate = 12, TakenDamage = 13, VitalityRatio = 14,
    ManaHealPoint = 15, EnemyHealthDrop = 16, HealthRestore = 17, Size = 18, SpellCooldown = 19, TalentCooldown = 20,
    FallSpeed = 21, KnockbackStrength = 22, JumpMaintainDuration = 23, AfkChestLoot = 24, AfkChestTimer = 25, SoulGain = 26,
    MasteryGain = 27, SoulTraderCost = 28, SoulConvertRate = 29, StaminaCap = 30, EffectDuration = 31,
}
