using System.Collections;

namespace Wickward.Game;

/// <summary>Stands in the ground and spits along it. Then it burrows, and comes up somewhere else nearby.</summary>
public sealed class STMonsterForestWorm : STObjectMonster
{
    const int Tries = 8;

    /// <summary>Distance from its first place within which it comes up.</summary>
    float m_riseZoneSize = 4, m_riseZoneOffset;
    float m_rangeRadius = 12, m_burrowDelay = 1, m_riseDelay = 1, m_bulletSpeed = 9;
    int m_bulletDamage = 20;
    CircleCollider? m_rangeCollider;
    Template m_bullet = null!;
    SceneObject m_shootPos = null!;

    [Live] Vector2 m_home;
    /// <summary>True when it has shot from this place and is about to move.</summary>
    [Live] bool m_shot;

    protected override void Awake()
    {
        Fit(m_rangeCollider ??= Object.Find("sight")?.Get<CircleCollider>(), m_rangeRadius);
        base.Awake();
        m_home = Object.Position + new Vector2(m_riseZoneOffset, 0);
    }

    protected override void Rest() => Show("idle");

    protected override void Act()
    {
        if (!CheckGrounded()) return;
        StandFast();
        if (bodyState == State.Normal && Wants && !m_shot) Attack();
    }

    protected override void Attack()
    {
        base.Attack();
        UpdateDirection();
        skeleton!.Play("attack");
    }

    protected override void OnAnimEvent(string clip, string name)
    {
        if (isDead) return;
        if (name == "ready") SetInteractable(clip == "up");
        else if (name == "attack")
        {
            UpdateDirection();
            Shoot(m_bullet, m_shootPos.Position, new(m_direction, 0), m_bulletSpeed, m_bulletDamage);
            SoundManager.PlaySoundAt(SoundOf("shot"), Object.Position);
        }
    }

    protected override void OnAnimComplete(string clip)
    {
        if (isDead) return;
        if (clip == "attack") AttackComplete();
        else if (clip == "down") Plan(IRise());
        else if (clip == "up")
        {
            (m_shot, bodyState) = (false, State.Normal);
            Rest();
        }
    }

    /// <summary>Burrows after an attack, also when ice has interrupted that.</summary>
    protected override void AttackComplete()
    {
        m_shot = true;
        Plan(IBurrow());
        base.AttackComplete();
    }

    IEnumerator IBurrow()
    {
        yield return IWait(m_burrowDelay);
        while (!startBehaviour || m_isKnockedBack || !CheckGrounded()) yield return Wait.NextStep;
        bodyState = State.Move;
        skeleton!.Play("down");
        SoundManager.PlaySoundAt(SoundOf("burrow"), Object.Position);
    }

    IEnumerator IRise()
    {
        yield return IWait(m_riseDelay);
        Travel();
        UpdateDirection();
        skeleton!.Play("up");
        SoundManager.PlaySoundAt(SoundOf("wake"), Object.Position);
    }

    /// <summary>Finds a new place where it can stand, with no wall or shut door in between.</summary>
    void Travel()
    {
        for (var i = 0; i < Tries; i++)
        {
            var place = m_home + new Vector2(Chance.Range(-m_riseZoneSize, m_riseZoneSize), 1);
            var ground = Physics.Ray(place, -Vector2.UnitY, 2, GameLayer.MonsterGround);
            var elbow = new Vector2(place.X > Object.Position.X ? Width : -Width, 0);
            if (!ground.Hit || Physics.Line(Object.Position + Vector2.UnitY, place + elbow, GameLayer.MonsterWall).Hit) continue;
            Object.Position = ground.Point;
            return;
        }
    }
}
