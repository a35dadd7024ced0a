namespace Wickward.Game;

/// <summary>The numbers of one arrow, bolt or burst, as they were when it was sent off.</summary>
public sealed class RangeAttackInfo : WeaponAttackInfo
{
    public WeaponStatusEffectInfo statusEffectInfo = new(false, []);
    /// <summary>The largest enemy shot that it destroys.</summary>
    public ProjectileBlockingTier blockTier;
    /// <summary>Called where it ends, whatever ended it.</summary>
    public Action<SceneObject>? onHitCallback;
}
