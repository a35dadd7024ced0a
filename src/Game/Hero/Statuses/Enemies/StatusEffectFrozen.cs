namespace Wickward.Game;

/// <summary>Ice around a monster, which is free when that ends.</summary>
public sealed class StatusEffectFrozen : StatusEffectMonsterObject
{
    Template? m_breakEffect;

    /// <summary>Makes the ice wide enough for a broad victim.</summary>
    public override void Fit(Vector2 size) => Object.LocalScale *= size with { X = Math.Clamp(size.X, size.Y * 0.8f, size.Y * 1.6f) };

    public override void ClearStatus()
    {
        base.ClearStatus();
        if (m_breakEffect != null) Scene.Instantiate(m_breakEffect, m_target.Object.Parent).Position = Object.Position;
        (m_target as IFreezable)?.ActiveFrozen(false);
    }
}
