namespace Wickward.Game;

/// <summary>
/// A painting that hangs there and does nothing, until somebody strikes it. Then it does not let go of him: it glares, flies at
/// him, and past whoever steps aside; it has to come round in a wide bend, and that is the time to strike.
/// </summary>
public sealed class MonsterPainting : MonsterBehaviour
{
    /// <summary>Degrees by which the hero is so far aside that it has missed him, and glares at him anew.</summary>
    const float Missed = 70;
    /// <summary>Seconds in which it flies straight on when it has touched him.</summary>
    const float Past = 0.9f;
    /// <summary>Seconds of its longest bend: it does not circle round somebody who stands still, but stops and sets out anew.</summary>
    const float LongestBend = 1.6f;
    const float Braking = 8;

    float m_moveSpeed = 5.5f;
    /// <summary>Seconds in which it finds its way when it flies at him, and while it still turns.</summary>
    float m_speedSmoothTime = 0.03f, m_overshootSmoothTime = 0.055f;
    /// <summary>Degrees: closer than that it flies straight at him; it turns no further in one step.</summary>
    float m_smoothVectorThreshold = 20;
    float m_baseKnockbackTime = 0.5f;
    SceneObject m_attackCollider = null!;
    string m_animWake = "wake", m_animMad = "mad";
    LoopSound m_hum = null!;
    [Live] bool m_isAttacked;
    /// <summary>Seconds until it leaves the wall, or sets out anew.</summary>
    [Live] float m_glaring;
    [Live] float m_past, m_bend;
    /// <summary>Whether it is on its way to him. When it has missed him it glares anew.</summary>
    [Live] bool m_flies;

    public override bool IsAsleep => !m_isAttacked;
    protected override string RestClip => m_isAttacked ? m_animMad : "idle";

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_attackCollider.SetActive(false);
        var touch = m_attackCollider.Need<STObjectDealDamage>();
        touch.UpdateDamage(TouchDamage, Object);
        touch.onDamage += () => m_past = Past;
        ShowBuffs(false);
    }

    public override void OnHit(DamageDealerInfo info)
    {
        if (!Enabled || isDead) return;
        var sleeps = IsAsleep;
        if (sleeps) Stir();
        base.OnHit(info);
        if (sleeps && !isDead) Glare();
    }

    public override void Wake()
    {
        if (!IsAsleep || isDead) return;
        Stir();
        Glare();
    }

    void Stir()
    {
        m_isAttacked = true;
        ShowBuffs(true);
        SoundManager.PlaySoundAt(SoundOf("wake"), Object.Position);
    }

    void Glare()
    {
        m_flies = true;
        m_bend = 0;
        m_glaring = skeleton!.Duration(m_animWake);
        skeleton.Play(m_animWake);
        skeleton.Queue(m_animMad, loop: true);
        Warn();
    }

    /// <summary>Throws it off its way.</summary>
    protected override void Knockback(SceneObject attacker, Vector2 position, float knockbackStrength)
    {
        m_flies = false;
        base.Knockback(attacker, position, knockbackStrength);
    }

    protected override float GetKnockbackTime() => CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.KnockbackStrength, m_baseKnockbackTime);

    protected override void FixedUpdate()
    {
        m_attackCollider.SetActive(m_isAttacked && m_glaring <= 0 && m_past <= 0 && !m_isKnockedBack && !isDead);
        if (!m_isAttacked || isDead || !startBehaviour || m_isKnockedBack) return;
        if (m_glaring > 0)
        {
            m_body.Velocity *= 1 - Braking * Time.Step;
            m_glaring -= Time.Step;
            if (m_glaring > 0) return;
            m_hum.Enabled = true;
            m_body.Velocity = ToHero * m_moveSpeed;
            if (m_attacks.Count > 0) m_attacks[^1].ExecuteAttack(ToHero, player?.Object, Object.Parent!);
        }
        if ((m_past -= Time.Step) > 0)
        {
            m_flies = false;
            return;
        }
        UpdateDirection();
        var goal = ToHero;
        var heading = Aim.Unit(m_body.Velocity);
        var aside = Aim.Between(heading, goal);
        var straight = aside < m_smoothVectorThreshold;
        if (aside > Missed) m_flies = false;
        m_bend = straight ? 0 : m_bend + Time.Step;
        if (straight && !m_flies || m_bend > LongestBend)
        {
            Glare();
            return;
        }
        var side = heading.X * goal.Y - heading.Y * goal.X >= 0 ? -1 : 1;
        var turn = Vector2.Zero;
        var course = Aim.Smooth(heading, straight ? goal : Aim.Clockwise(heading, side * m_smoothVectorThreshold), ref turn, straight ? m_speedSmoothTime : m_overshootSmoothTime);
        m_body.Velocity = course * m_moveSpeed * (1 + m_movementSpeedBonus);
    }

    Vector2 ToHero => Aim.Unit(HeroPlace + Vector2.UnitY - Object.Position);

    protected override void Dead()
    {
        m_attackCollider.SetActive(false);
        base.Dead();
    }
}
