namespace Wickward.Game;

/// <summary>What the one shared enemy bar shows.</summary>
public readonly record struct EnemyHealthBarInfo(string name, int level, float currentHealth, float maxHealth);
