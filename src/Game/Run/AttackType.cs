namespace Wickward.Game;

/// <summary>Sources of hits.</summary>
public enum AttackType { Weapon, Spell, Talent, EquipmentPerk, StatusEffect }
