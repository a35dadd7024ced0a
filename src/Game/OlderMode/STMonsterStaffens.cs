namespace Wickward.Game;

/// <summary>
/// Lobs a ball over a fixed distance, so that the hero is safe right below the arc. Faces him and shuffles to and fro, which moves the
/// place where the ball lands.
/// </summary>
public sealed class STMonsterStaffens : OldGunner
{
    /// <summary>Chances at the end of each few steps: to stand for a while, or else to turn back.</summary>
    const float Stands = 0.2f, Turns = 0.5f;

    float m_attackRange = 10, m_maxBulletHeight = 5;

    /// <summary>Direction of its steps while it faces the hero: 1 right, -1 left, 0 none.</summary>
    [Live] int m_way;

    protected override string WalkClip => "walk";
    protected override string ShootClip => "attack2";
    protected override bool WantsToShoot => Wants;

    protected override void Rest()
    {
        if (m_lookAtPlayer) UpdateDirection();
        base.Rest();
        m_way = m_direction;
    }

    protected override void Move()
    {
        if (!m_lookAtPlayer)
        {
            base.Move();
            return;
        }
        if (m_way != 0 && IsBlocked(m_way))
        {
            m_way = IsBlocked(-m_way) ? 0 : -m_way;
            UpdateDirection();
        }
        m_body.Velocity = m_body.Velocity with { X = m_moveSpeed * m_way };
        Show(m_way == 0 ? "idle" : m_way == m_direction ? "walk" : "walk_back");
    }

    protected override void Attack()
    {
        UpdateDirection();
        base.Attack();
    }

    protected override void Fire() => Lob(m_bullet, m_shotPoint.Position, Object.Position + new Vector2(m_attackRange * m_direction, 0), m_maxBulletHeight, m_bulletDamage);

    protected override void OnAnimComplete(string clip)
    {
        base.OnAnimComplete(clip);
        if (!m_lookAtPlayer || bodyState == State.Attacking || clip is not ("walk" or "walk_back" or "idle")) return;
        UpdateDirection();
        if (Chance.Roll(Stands)) m_way = 0;
        else
        {
            if (m_way == 0) m_way = m_direction;
            if (Chance.Roll(Turns)) m_way = -m_way;
        }
        Hum(m_way == 0 ? "" : "loop");
    }
}
