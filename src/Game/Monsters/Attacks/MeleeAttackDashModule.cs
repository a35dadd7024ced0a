using System.Collections;

namespace Wickward.Game;

/// <summary>A charge along the ground. It stops before a ledge and at a wall, or turns there.</summary>
public sealed class MeleeAttackDashModule : MeleeAttackModule
{
    /// <summary>Below 0 it ends by time alone.</summary>
    float m_dashDistance = -1;
    bool m_changeDirectionOnHitWall, m_preventFallOffCliff = true;
    /// <summary>Shown as long as it lasts.</summary>
    SceneObject? m_dashEffect;

    protected override void Push() { }

    protected override IEnumerator IAttack()
    {
        var owner = (MonsterBehaviour)m_monsterBehavior;
        var from = owner.Object.Position.X;
        var way = m_direction.X >= 0 ? 1 : -1;
        m_dashEffect?.SetActive(true);
        for (var time = 0f; time < m_attackColliderActiveTime && (m_dashDistance < 0 || MathF.Abs(owner.Object.Position.X - from) < m_dashDistance);)
        {
            if (owner.startBehaviour)
            {
                time += Time.Step;
                if (m_preventFallOffCliff && owner.CheckGrounded() && owner.CheckAbyss(way)) break;
                if (owner.CheckWall(way))
                {
                    if (!m_changeDirectionOnHitWall) break;
                    way = -way;
                    owner.ReverseDirection();
                }
                if (!owner.KnockedBack) m_body!.Velocity = m_body.Velocity with { X = way * LaunchForce };
            }
            yield return Wait.NextStep;
        }
        m_dashEffect?.SetActive(false);
    }

    public override void StopAttack()
    {
        m_dashEffect?.SetActive(false);
        base.StopAttack();
    }
}
