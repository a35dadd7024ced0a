namespace Wickward.Game;

/// <summary>Lets the next hit on a monster kill it, after enough kills.</summary>
public sealed class RelicDeathGambit : RelicKillCounter
{
    [Live] bool m_isSpent;

    protected override bool Armed
    {
        get => RelicBridge.IsRelicDeathGambitActive();
        set => RelicBridge.ActiveRelicDeathGambit(value);
    }

    protected override void Begin()
    {
        base.Begin();
        RelicController.activeRelicDeathGambitEvent += OnGambit;
    }

    void OnGambit(bool armed)
    {
        m_isSpent = !armed;
        OnArmed(armed);
    }

    /// <summary>Counts a kill, unless this relic made it.</summary>
    protected override void OnMonsterDead(SceneObject monster, DamageDealerInfo hit)
    {
        if (!m_isSpent) base.OnMonsterDead(monster, hit);
        m_isSpent = false;
    }
}
