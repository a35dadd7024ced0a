namespace Wickward.Game;

public enum MonsterStatType { Size, HP, Damage, MovementSpeed, AttackRate, DropRate }
