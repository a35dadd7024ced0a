namespace Wickward.Game;

/// <summary>
/// Those that hover and cast: they keep their distance, drift about there, rest now and then, and cast to a beat of their own. What it
/// is that they cast makes the species.
/// </summary>
public abstract class MonsterCaster : MonsterFlyer
{
    protected float m_attackCooldownDuration = 3;
    /// <summary>Seconds of a rest, and of flight between two of them.</summary>
    float m_restDuration = 1, m_restCooldown = 4;
    /// <summary>Casts go from here to the hero's chest.</summary>
    SceneObject? m_shootOrigin;
    [Live] float m_restTimer;

    protected override Vector2 AttackDirection => Aim.Unit(HeroPlace + Vector2.UnitY - (m_shootOrigin ?? Object).Position);

    protected override void Movement()
    {
        m_restTimer += Time.Step;
        if (m_restTimer >= m_restCooldown + m_restDuration) m_restTimer = 0;
        base.Movement();
    }

    /// <summary>It does not turn for a little: only when it wants quite another way.</summary>
    protected override Vector2 Course(Vector2 wanted)
    {
        if (m_restTimer >= m_restCooldown) return Vector2.Zero;
        return Aim.Between(m_body.Velocity, wanted) is > 15 and < 45 ? Aim.Unit(m_body.Velocity) : wanted;
    }

    protected override void TryAttack()
    {
        if (IsDue(m_attackCooldownDuration) && SeesHero) Cast();
    }

    protected virtual void Cast() => DrawAttack(Object.Parent!);
}
