namespace Wickward.Game;

/// <summary>Gets about in hops of one length: it crouches, flies, lands, and looks before it leaps.</summary>
public abstract class OldHopper : STObjectMonster
{
    /// <summary>Shorter hops are none; on slopes they are so long.</summary>
    const float Shortest = 1, Small = 1.5f;
    /// <summary>Seconds after which it can have landed.</summary>
    const float TakeOff = 0.1f;
    const float Turning = 1;
    /// <summary>Deepest landing.</summary>
    const float Lower = 1.6f;

    /// <summary>Length of a hop.</summary>
    float m_moveSpeed = 5;
    /// <summary>From the beginning of its clip to the moment in which it leaves the ground, and from there to the landing.</summary>
    float m_jumpDelay = 0.2f, m_jumpDuration = 0.46f;
    float m_jumpHeight = 2;
    /// <summary>Seconds on the ground between two hops.</summary>
    float m_pause = 0.4f;
    Vector2 m_attackAreaSize = new(5, 2), m_followAreaSize = new(15, 2);
    BoxCollider? m_attackRange, m_followRange;

    [Live] bool m_lookAtPlayer, m_crouches, m_flies;
    [Live] float m_time, m_length;

    /// <summary>Told when it dies.</summary>
    public event Action? deadEvent;

    protected abstract string HopClip { get; }
    /// <summary>Share of its time that a hop takes.</summary>
    protected virtual float Haste => 1;
    /// <summary>It lands so far before him, and not on him.</summary>
    protected virtual float Distance => 1.5f;
    protected bool Follows => m_lookAtPlayer || IsInClosedFight;

    protected override void Awake()
    {
        Fit(m_attackRange ??= Object.Find("sight")?.Get<BoxCollider>(), m_attackAreaSize, new(0, m_attackAreaSize.Y / 2));
        Fit(m_followRange ??= Object.Find("far")?.Get<BoxCollider>(), m_followAreaSize, new(0, m_followAreaSize.Y / 2));
        base.Awake();
    }

    public void FollowPlayer(Collider other) => m_lookAtPlayer = true;
    public void UnFollowPlayer(Collider other) => m_lookAtPlayer = false;

    protected sealed override void Act()
    {
        m_time += Time.Step;
        if (m_flies)
        {
            if (m_time > TakeOff && CheckGrounded()) Land();
        }
        else if (!CheckGrounded()) return;
        else if (m_crouches)
        {
            if (m_time >= m_jumpDelay * Haste) Leap();
        }
        else Decide();
    }

    /// <summary>What it does next, with its feet on the ground.</summary>
    protected abstract void Decide();

    /// <summary>Towards him when it follows him, else to and fro.</summary>
    protected void Hop()
    {
        StandFast();
        if (m_time < m_pause) return;
        var away = MathF.Abs(HeroPlace.X - Object.Position.X);
        if (Follows && away > Turning) UpdateDirection();
        m_length = Follows && Distance > 0 ? Math.Min(m_moveSpeed, away - Distance) : m_moveSpeed;
        if (m_length < Shortest) return;
        if (MathF.Abs(Reach(m_length)) < Shortest)
        {
            if (Follows || MathF.Abs(Reach(-m_length)) < Shortest) return;
            ReverseDirection();
        }
        (m_crouches, m_time) = (true, 0);
        skeleton!.Play(HopClip);
    }

    /// <summary>So much of a way forward ends on ground and before the next wall. Slopes it takes in small hops.</summary>
    protected float Reach(float far)
    {
        far *= m_direction;
        var wall = Physics.Ray(Middle, new(Math.Sign(far), 0), MathF.Abs(far) + m_high.X, GameLayer.MonsterWall);
        if (MathF.Abs(m_body.GroundNormal.X) > Sloping || wall.Hit && MathF.Abs(wall.Normal.X) < Steep) return IsBlocked(Math.Sign(far)) ? 0 : Math.Clamp(far, -Small, Small);
        return SafeJump(wall.Hit ? Math.Sign(far) * Math.Max(wall.Distance - m_high.X - 0.1f, 0) : far, Lower);
    }

    void Leap()
    {
        (m_crouches, m_flies, m_time) = (false, true, 0);
        // As high and as long as its clip wants it.
        var seconds = m_jumpDuration * Haste;
        Weigh(8 * m_jumpHeight / (seconds * seconds * Physics.Gravity));
        m_body.Velocity = new(Reach(m_length) / seconds, 4 * m_jumpHeight / seconds);
    }

    void Land()
    {
        EndHop();
        StandFast();
        SoundManager.PlaySoundAt(SoundOf("land"), Object.Position);
    }

    void EndHop()
    {
        (m_crouches, m_flies, m_time) = (false, false, 0);
        Weigh(M_NORMAL_GRAVITY_SCALE);
    }

    /// <summary>A blow that makes it reel ends its hop; later ones do not hold it up.</summary>
    protected override void OnHurt(DamageDealerInfo info, bool blocked)
    {
        base.OnHurt(info, blocked);
        if (isDead || !IsBlow(info) || StandsFirm || !m_crouches && !m_flies) return;
        EndHop();
        Show("idle");
    }

    protected override void Knockback(SceneObject attacker, Vector2 position, float knockbackStrength)
    {
        if (isDead || !StandsFirm || !m_flies) base.Knockback(attacker, position, knockbackStrength);
    }

    protected override void OnAnimComplete(string clip)
    {
        if (!isDead && clip == HopClip) Rest();
    }

    protected override void EndActs()
    {
        base.EndActs();
        deadEvent?.Invoke();
    }
}
