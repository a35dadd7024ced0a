namespace Wickward.Game;

/// <summary>Everything that shoots: clips, wait, the shots in the air. Which way and in what rhythm, the kinds below decide.</summary>
public abstract class ShootProjectileBaseModule : AttackModule
{
    protected float m_moveSpeed = 8;
    /// <summary>It shoots on after its owner's death, and its shots fly on.</summary>
    protected bool m_ignoreDead;
    protected bool m_useLifetime = true;
    protected float m_lifetime = 10, m_offsetTowardDirection;
    protected Template m_projectile = null!;
    protected SceneObject m_launchOrigin = null!;

    [Live] protected readonly List<Vector2> m_directions = [];
    [Live] readonly List<EnemyProjectile> m_spawnedProjectiles = [];

    protected override bool IgnoresDeath => m_ignoreDead;

    /// <summary>Shots fired on a moving platform do not move with it.</summary>
    protected SceneObject? ProjectileParent => m_parent.GetInParents<STPlatformCatcher>() is { } platform ? platform.Object.Parent : m_parent;

    protected override void AttackWarmUpAnimation()
    {
        m_directions.Clear();
        GetDirection(m_direction);
        base.AttackWarmUpAnimation();
    }

    protected override void Release() => LaunchProjectile();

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
