namespace Wickward.Game;

/// <summary>Base of shooting monsters in old rooms. They walk to and fro, and stop to shoot at intervals. When the hero comes near they turn to him.</summary>
public abstract class OldGunner : STObjectMonster
{
    protected float m_moveSpeed = 3;
    /// <summary>Seconds between two shots.</summary>
    protected float m_attackDuration = 3;
    protected int m_bulletDamage = 10;
    protected Template m_bullet = null!;
    protected SceneObject m_shotPoint = null!;
    Vector2 m_attackAreaSize = new(15, 20), m_followAreaSize = new(20);
    BoxCollider? m_activeRange, m_followRange;

    [Live] protected bool m_lookAtPlayer;
    [Live] protected float m_attackTimer;

    protected abstract string WalkClip { get; }
    protected virtual string ShootClip => "attack";
    protected virtual bool WantsToShoot => true;

    protected override void Awake()
    {
        Fit(m_activeRange, m_attackAreaSize, Vector2.UnitY);
        Fit(m_followRange, m_followAreaSize, Vector2.UnitY);
        base.Awake();
    }

    public void FollowPlayer(Collider other)
    {
        m_lookAtPlayer = true;
        if (startBehaviour) GoOn();
    }

    public void UnFollowPlayer(Collider other)
    {
        m_lookAtPlayer = false;
        if (startBehaviour) GoOn();
    }

    /// <summary>Walks on, towards the hero if he is near. After a shot it only rests, which may lead it past him.</summary>
    void GoOn()
    {
        if (isDead || bodyState == State.Attacking) return;
        if (m_lookAtPlayer) UpdateDirection();
        Rest();
    }

    protected override void OnResumeAfterHit()
    {
        GoOn();
        base.OnResumeAfterHit();
    }

    protected override void Rest()
    {
        Show(WalkClip);
        Hum("loop");
    }

    protected sealed override void Act()
    {
        if (!CheckGrounded()) return;
        if (bodyState == State.Attacking) StandFast();
        else if ((m_attackTimer += Time.Step) >= m_attackDuration && WantsToShoot) Attack();
        else Move();
    }

    /// <summary>Walks, once per step.</summary>
    protected virtual void Move() => Patrol(m_moveSpeed);

    protected override void Attack()
    {
        base.Attack();
        m_attackTimer = 0;
        StandFast();
        Hum("");
        skeleton!.Play(ShootClip);
    }

    protected sealed override void OnAnimEvent(string clip, string name)
    {
        if (name != "attack") return;
        Fire();
        SoundManager.PlaySoundAt(SoundOf("shot"), Object.Position);
    }

    protected abstract void Fire();

    protected override void OnAnimComplete(string clip)
    {
        if (clip == ShootClip) AttackComplete();
    }
}
