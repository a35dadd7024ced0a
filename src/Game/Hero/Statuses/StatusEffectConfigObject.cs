namespace Wickward.Game;

/// <summary>Everything that can lie on the hero or on a monster for a while.</summary>
public sealed class StatusEffectConfigObject : ConfigObject
{
    public StatusEffectPlayerConfigObject playerConfig = new();
    public StatusEffectEnemyConfigObject enemyConfig = new();
}
