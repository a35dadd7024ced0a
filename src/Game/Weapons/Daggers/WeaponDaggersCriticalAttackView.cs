namespace Wickward.Game;

/// <summary>Daggers for critical hits: their luck comes from the piece itself.</summary>
public sealed class WeaponDaggersCriticalAttackView : WeaponDualBladesView;
