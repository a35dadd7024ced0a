namespace Wickward.Game;

/// <summary>Content of the health bar that all enemies share.</summary>
public readonly record struct EnemyHealthBarInfo(string name, int level, float currentHealth, float maxHealth);
