namespace Wickward.Game;

/// <summary>What dealt a hit.</summary>
public enum AttackType { Weapon, Spell, Talent, EquipmentPerk, StatusEffect }
