namespace Wickward.Game;

/// <summary>Short blades that open everybody: the piece itself gives life for what they cut.</summary>
public sealed class WeaponDaggersMutilationView : WeaponDualBladesView;
