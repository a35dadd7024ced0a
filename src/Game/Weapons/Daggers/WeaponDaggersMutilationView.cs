namespace Wickward.Game;

/// <summary>Daggers that heal: the life for each cut comes from the piece itself.</summary>
public sealed class WeaponDaggersMutilationView : WeaponDualBladesView;
