using System.Collections;

namespace Wickward.Game;

/// <summary>A railing that thrusts out of the ground after the hero has stepped on it: first it rattles, then it hurts.</summary>
public sealed class ObjectSpearTrap : ObjectTrapBase, ISized
{
    float m_attackWarmUpDuration = 0.5f, m_attackHoldDuration = 0.5f, m_cooldownDuration = 0.5f;
    int m_unitCount = 1;
    Template m_unitLayout = null!;
    BoxCollider m_triggerCollider = null!, m_hurt = null!;
    [Live] readonly List<Skeleton> m_skeletonList = [];
    [Live] bool m_isAttacking;

    public void SetSize(float size) => m_unitCount = (int)size;

    protected override void Awake()
    {
        base.Awake();
        ToggleDamageDealers(false);
        for (var i = 0; i < m_unitCount; i++) m_skeletonList.Add(Scene.Instantiate(m_unitLayout, Object, Object.ToWorld(new(i, 0))).Need<Skeleton>());
        Span<BoxCollider> areas = [m_triggerCollider, m_hurt];
        foreach (var area in areas)
        {
            area.Size = area.Size with { X = area.Size.X + m_unitCount - 1 };
            area.Offset = area.Offset with { X = (m_unitCount - 1) / 2f };
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && !m_isAttacking) StartRoutine(IAttack());
    }

    IEnumerator IAttack()
    {
        m_isAttacking = true;
        yield return Show("trigger");
        Show("warm-up", loop: true);
        yield return Wait.Seconds(m_attackWarmUpDuration);
        ToggleDamageDealers(true);
        SoundManager.PlaySoundAt("obj-platform-out", Object.Position);
        yield return Show("attack");
        Show("attack-idle", loop: true);
        yield return Wait.Seconds(m_attackHoldDuration);
        yield return Show("attack-end");
        ToggleDamageDealers(false);
        yield return Show("idle-transition");
        Show("idle");
        yield return Wait.Seconds(m_cooldownDuration);
        m_isAttacking = false;
    }

    /// <summary>On all units; waits for its end.</summary>
    Wait Show(string clip, bool loop = false)
    {
        foreach (var unit in m_skeletonList) unit.Play(clip, loop);
        return Wait.Seconds(m_skeletonList[0].Duration(clip));
    }
}
