namespace Wickward.Game;

/// <summary>Makes one blow strong after some time without being hurt.</summary>
public sealed class RelicVengefulSurge : RelicObject
{
    float m_timeToTrigger = 5;
    [Live] float m_timer;

    bool m_triggered => m_timer <= 0;

    protected override void Begin()
    {
        GameController.hitPlayerEvent += OnPlayerHit;
        GameController.playerAttackEvent += OnPlayerAttack;
        Wait(m_timeToTrigger - Restored(0));
    }

    void Wait(float seconds)
    {
        m_timer = Math.Max(seconds, 0);
        Show((int)(m_timeToTrigger - m_timer), m_triggered);
        Strength = m_triggered ? 1 : 0;
    }

    protected override void Update()
    {
        if (m_triggered) return;
        Wait(m_timer - Time.Delta);
        if (m_triggered) SoundManager.PlaySound("relic-ready");
    }

    void OnPlayerAttack()
    {
        if (m_triggered) Wait(m_timeToTrigger);
    }

    void OnPlayerHit(DamageDealerInfo hit) => Wait(m_timeToTrigger);

    protected override int GetRelicProgress() => (int)(m_timeToTrigger - m_timer);
}
