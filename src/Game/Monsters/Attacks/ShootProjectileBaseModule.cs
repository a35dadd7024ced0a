namespace Wickward.Game;

/// <summary>Everything that shoots: clips, wait, the shots in the air. Which way and in what rhythm, the kinds below decide.</summary>
public abstract class ShootProjectileBaseModule : AttackModule
{
    protected float m_moveSpeed = 8;
    /// <summary>It shoots on after its owner's death, and its shots fly on.</summary>
    protected bool m_ignoreDead;
    protected bool m_useLifetime = true;
    protected float m_lifetime = 10, m_offsetTowardDirection;
    protected bool m_useAnimation = true;
    protected string m_startUpAttackAnim = "", m_loopAttackAnim = "attack", m_endAttackAnim = "";
    /// <summary>Shots leave at the event "attack" of the clip, and the attack ends with it.</summary>
    protected bool m_useAttackEvent = true;
    protected Template m_projectile = null!;
    protected SceneObject m_launchOrigin = null!;

    [Live] protected readonly List<Vector2> m_directions = [];
    [Live] readonly List<EnemyProjectile> m_spawnedProjectiles = [];

    protected override bool IgnoresDeath => m_ignoreDead;

    /// <summary>Shots fired on a moving platform do not move with it.</summary>
    protected SceneObject? ProjectileParent => m_parent.GetInParents<STPlatformCatcher>() is { } platform ? platform.Object.Parent : m_parent;

    protected override void Begin(int number)
    {
        m_directions.Clear();
        GetDirection(m_direction);
        if (!m_useAnimation)
        {
            StartUpCompleteCallback?.Invoke();
            LaunchProjectile();
        }
        else if (m_startUpAttackAnim == "") AttackAnimation(number);
        else m_skeleton.Play(m_startUpAttackAnim).Completed += _ => { if (IsCurrent(number)) AttackAnimation(number); };
    }

    void AttackAnimation(int number)
    {
        StartUpCompleteCallback?.Invoke();
        if (!m_useAttackEvent)
        {
            LaunchProjectile();
            if (IsCurrent(number)) m_skeleton.Play(m_loopAttackAnim, loop: true);
            return;
        }
        var attack = m_skeleton.Play(m_loopAttackAnim);
        attack.Event += (_, name) =>
        {
            if (!IsCurrent(number)) return;
            if (name == "glint") Warn();
            else if (name == "attack") LaunchProjectile();
        };
        attack.Completed += _ =>
        {
            if (!IsCurrent(number)) return;
            if (m_endAttackAnim == "") OnAttackComplete();
            else m_skeleton.Play(m_endAttackAnim).Completed += _ => { if (IsCurrent(number)) OnAttackComplete(); };
        };
    }

    protected virtual void OnAttackComplete() => Complete();

    protected virtual void LaunchProjectile() => AttackCallback?.Invoke();

    /// <summary>Fills the directions of this attack.</summary>
    protected abstract void GetDirection(Vector2 baseDirection);

    /// <summary>Later waves lie in front.</summary>
    protected virtual void Launch(Vector2 direction, float speed, int wave)
    {
        var shot = Make(m_launchOrigin.Position + Aim.Unit(direction) * m_offsetTowardDirection, ProjectileParent);
        shot.Object.Rotation = Aim.Angle(direction);
        if (wave > 0 && shot.Object.GetInChildren<Renderer>() is { } picture) picture.Order += wave;
        shot.Target = m_target;
        shot.Init(direction, speed);
        AttackEventCallback?.Invoke();
    }

    /// <summary>Each shot carries the force of its own shooter.</summary>
    protected EnemyProjectile Make(Vector2 at, SceneObject? parent)
    {
        var o = Scene.Instantiate(m_projectile, parent);
        o.Position = at;
        o.Need<STObjectDealDamage>().UpdateDamage(m_damage, m_monsterBehavior.Object);
        var shot = o.Need<EnemyProjectile>();
        shot.LifetimeConfig(m_useLifetime, m_lifetime);
        m_spawnedProjectiles.RemoveAll(s => !s.IsAlive());
        m_spawnedProjectiles.Add(shot);
        GameController.OnProjectileSpawned(o.Need<Body>());
        if (m_attackAudio != "") SoundManager.PlaySoundAt(m_attackAudio, at);
        return shot;
    }

    public override void EndBehavior()
    {
        base.EndBehavior();
        if (m_ignoreDead) return;
        foreach (var shot in m_spawnedProjectiles)
            if (shot.IsAlive()) shot.Blocked(ProjectileBlockingTier.Special);
        m_spawnedProjectiles.Clear();
    }

    protected override void OnDestroy()
    {
        if (!Scene.TearingDown) EndBehavior();
    }
}
