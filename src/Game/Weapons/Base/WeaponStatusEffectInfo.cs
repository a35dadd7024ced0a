namespace Wickward.Game;

/// <summary>What the hero's state and his relics add to every hit of an attack. A duration of -1 is the effect's own.</summary>
public readonly record struct WeaponStatusEffectInfo(bool isCriticalHit, List<(int statusId, float duration)> statusEffects);
