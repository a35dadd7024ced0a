namespace Wickward.Game;

/// <summary>Thin blades that find the right place: the piece itself brings the luck.</summary>
public sealed class WeaponDaggersCriticalAttackView : WeaponDualBladesView;
