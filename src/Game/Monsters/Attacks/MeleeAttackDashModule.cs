using System.Collections;

namespace Wickward.Game;

/// <summary>A charge along the ground. It stops dead before a ledge, and may turn at walls.</summary>
public sealed class MeleeAttackDashModule : MeleeAttackModule
{
    /// <summary>Units that it runs at most; below 0 time alone ends it.</summary>
    float m_dashDistance = -1;
    /// <summary>Runs straight along the ground, wherever the blow was aimed.</summary>
    bool m_levelDashDirectionToGround = true;
    bool m_changeDirectionOnHitWall, m_preventFallOffCliff = true;
    /// <summary>Ends at a wall, with all that this does to the wall.</summary>
    bool m_endsAtWall;
    /// <summary>Effect shown as long as the charge lasts.</summary>
    SceneObject? m_dashEffect;

    protected override void Push() { }

    protected override IEnumerator IAttack()
    {
        var owner = (EnemyBehaviour)m_monsterBehavior;
        var from = owner.Object.Position.X;
        var way = m_levelDashDirectionToGround ? new(m_direction.X >= 0 ? 1 : -1, 0) : m_direction;
        var cliff = false;
        m_dashEffect?.SetActive(true);
        for (var time = 0f; time < m_attackColliderActiveTime && (m_dashDistance < 0 || MathF.Abs(owner.Object.Position.X - from) < m_dashDistance);)
        {
            if (owner.startBehaviour)
            {
                time += Time.Step;
                var side = Math.Sign(way.X);
                cliff |= m_preventFallOffCliff && !owner.KnockedBack && owner.CheckGrounded() && owner.CheckAbyss(side);
                if (m_endsAtWall && (cliff || owner.CheckWall(side))) break;
                if (m_changeDirectionOnHitWall && !owner.KnockedBack && owner.CheckWall(side))
                {
                    way.X = -way.X;
                    owner.ReverseDirection();
                }
                if (cliff) m_body.Velocity = m_body.Velocity with { X = 0 };
                else if (!owner.KnockedBack) m_body.Velocity = m_levelDashDirectionToGround ? m_body.Velocity with { X = way.X * LaunchForce } : way * LaunchForce;
            }
            yield return Wait.NextStep;
        }
        m_body.Velocity = m_body.Velocity with { X = 0 };
        m_dashEffect?.SetActive(false);
    }

    public override void StopAttack()
    {
        m_dashEffect?.SetActive(false);
        base.StopAttack();
    }
}
