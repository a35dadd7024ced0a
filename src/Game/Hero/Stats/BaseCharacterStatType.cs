namespace Wickward.Game;

/// <summary>Primary quantities of the hero, each with a configured default.</summary>
public enum BaseCharacterStatType
{
    Vitality = 0, Strengh = 1, Intelligent = 2, Armor = 3, Dexterity = 4, Focus = 5, CriticalChance = 6, SuperCriticalDamage = 7,
    ImmunityTime = 8, DefaultKnockback = 9, GoldGain = 10, SuperCritChance = 11, Resolve = 12, MoveSpeed = 14, None = 99,
}
