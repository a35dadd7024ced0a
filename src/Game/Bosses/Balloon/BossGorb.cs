using System.Collections;

namespace Wickward.Game;

/// <summary>
/// The Paper Balloon asks for patience: what it spits waits in the air before it darts, and in between it comes down far enough to be
/// struck. Struck, it may fold up and be somewhere else. Each face that it loses makes one volley more.
/// </summary>
public sealed class BossGorb : BossBehavior
{
    /// <summary>Its air, around where it began.</summary>
    Vector2 m_boxMovementArea = new(27, 9);
    Vector2 m_movementRadius = new(4, 9), m_teleportRadius = new(6, 13);
    float m_movementSpeed = 7, m_percentToTeleport = 0.3f, m_nextShootDuration = 0.7f, m_attackToMoveDuration = 0.5f, m_restTime = 1.8f;
    /// <summary>Beside the hero, and under its air, so that a sword reaches it from the ground.</summary>
    Vector2 m_restPlace = new(3.2f, -5);
    /// <summary>Blows that it takes each time it has come down, before it thinks of leaving.</summary>
    int m_patience = 3;
    Template m_teleportFx = null!;
    [Live] Vector2 m_home;
    [Live] bool m_isAttacking, m_isTeleporting;
    [Live] int m_blows;

    protected override void StartBoss()
    {
        m_home = Object.Position;
        base.StartBoss();
    }

    protected override IEnumerator IFight()
    {
        while (true)
        {
            while (m_isTeleporting) yield return Wait.NextStep;
            if (IsPhaseDue) yield return IChangePhase();
            UpdateDirection();
            yield return IVolley(m_phase + 1);
            yield return IRest(m_attackToMoveDuration);
            yield return IGlide(Beside());
            m_blows = 0;
            yield return IRest(m_restTime);
            // From above again: nobody is shot at from beside him.
            yield return IGlide(Choose(m_movementRadius));
        }
    }

    IEnumerator IVolley(int shots)
    {
        while (m_isTeleporting || !startBehaviour || !HeroLives) yield return Wait.NextStep;
        m_isAttacking = true;
        yield return IPlay("attack_prepare");
        var kind = Chance.Range(0, m_attacks.Count);
        for (var i = 0; i < shots; i++)
        {
            skeleton!.Play("attack");
            SoundManager.PlaySoundAt(SoundOf("shot"), Object.Position);
            m_attacks[(kind + i) % m_attacks.Count].ExecuteAttack(Aim.Unit(HeroPlace + Vector2.UnitY - Middle), player!.Object, Object.Parent!);
            // Ice holds back the rest of the volley.
            yield return IRest(m_nextShootDuration);
        }
        yield return IPlay("attack_end");
        m_isAttacking = false;
    }

    Vector2 Beside()
    {
        var side = Object.Position.X < HeroPlace.X ? -1 : 1;
        var end = m_boxMovementArea.X / 2;
        if (MathF.Abs(HeroPlace.X + m_restPlace.X * side - m_home.X) > end) side = -side;
        return new(Math.Clamp(HeroPlace.X + m_restPlace.X * side, m_home.X - end, m_home.X + end), m_home.Y + m_restPlace.Y);
    }

    /// <summary>A place in its air, neither too near nor too far.</summary>
    Vector2 Choose(Vector2 radius)
    {
        var best = m_home;
        for (var i = 0; i < 12; i++)
        {
            var place = m_home + new Vector2(Chance.Range(-0.5f, 0.5f), Chance.Range(-0.2f, 0.5f)) * m_boxMovementArea;
            best = place;
            if (Vector2.Distance(place, Object.Position) is var far && far > radius.X && far < radius.Y) break;
        }
        return best;
    }

    IEnumerator IGlide(Vector2 to)
    {
        skeleton!.Play("move", loop: true);
        for (var time = 0f; Vector2.Distance(Object.Position, to) > 0.4f && time < 4; time += startBehaviour ? Time.Step : 0)
        {
            var way = to - Object.Position;
            // Slower as it arrives, and in small waves on the way.
            m_body.Velocity = m_isTeleporting || !startBehaviour ? Vector2.Zero : Aim.Unit(way) * Math.Min(m_movementSpeed, way.Length() * 2 + 1) + new Vector2(0, MathF.Sin(time * 5));
            yield return Wait.NextStep;
        }
        m_body.Velocity = Vector2.Zero;
        while (m_isTeleporting || !startBehaviour) yield return Wait.NextStep;
        UpdateDirection();
        Rest();
    }

    public override void OnHit(DamageDealerInfo info)
    {
        base.OnHit(info);
        if (!m_isFighting || m_isAttacking || m_isTeleporting || Blocks(info) || !startBehaviour || info.type == AttackType.StatusEffect) return;
        if (++m_blows >= m_patience && Chance.Roll(m_percentToTeleport)) StartRoutine(ITeleport());
    }

    IEnumerator ITeleport()
    {
        m_isTeleporting = true;
        SoundManager.PlaySoundAt(SoundOf("vanish"), Object.Position);
        Scene.Instantiate(m_teleportFx, Object.Parent, Middle);
        skeleton!.Play("teleport");
        yield return IRest(skeleton.Duration("teleport"));
        Object.Position = Choose(m_teleportRadius);
        SoundManager.PlaySoundAt(SoundOf("back"), Object.Position);
        Scene.Instantiate(m_teleportFx, Object.Parent, Middle);
        skeleton.Play("appear").Completed += _ => Rest();
        yield return IRest(skeleton.Duration("appear"));
        m_isTeleporting = false;
    }
}
