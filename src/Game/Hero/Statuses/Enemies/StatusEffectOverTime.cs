namespace Wickward.Game;

/// <summary>Acts at once and then at even intervals, as long as the status lasts. A status that is renewed keeps its beat.</summary>
public abstract class StatusEffectOverTime : StatusEffectMonsterObject
{
    protected float m_tickDuration = 0.5f;
    [Live] float m_elapsed, m_nextTick;

    protected float Elapsed => m_elapsed;

    protected abstract void Tick();

    public override void Refresh(float duration)
    {
        base.Refresh(duration);
        m_nextTick -= m_elapsed;
        m_elapsed = 0;
    }

    protected override void Update()
    {
        m_elapsed += Time.Delta;
        TickUntil(m_elapsed);
    }

    void TickUntil(float time)
    {
        while (m_nextTick <= time && m_nextTick < m_duration - 0.01f && !m_target.isDead)
        {
            m_nextTick += Math.Max(m_tickDuration, 0.05f);
            Tick();
        }
    }

    /// <summary>Makes up for a tick that was due in the last moment.</summary>
    public override void ClearStatus()
    {
        TickUntil(m_elapsed);
        base.ClearStatus();
    }
}
