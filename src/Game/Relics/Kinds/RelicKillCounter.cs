namespace Wickward.Game;

/// <summary>Relic that gets something ready after so many kills. Copies share what is ready.</summary>
public abstract class RelicKillCounter : RelicObject
{
    int m_defeatEnemyNumberToTrigger = 6;
    [Live] protected int m_counterDefeatEnemy;

    protected abstract bool Armed { get; set; }

    protected override void Begin()
    {
        m_counterDefeatEnemy = Restored(0);
        GameController.monsterDeadEvent += OnMonsterDead;
        Count(0);
    }

    protected virtual void OnMonsterDead(SceneObject monster, DamageDealerInfo hit) => Count(1);

    protected void Count(int kills)
    {
        m_counterDefeatEnemy = Math.Min(m_counterDefeatEnemy + kills, m_defeatEnemyNumberToTrigger);
        var ready = m_counterDefeatEnemy == m_defeatEnemyNumberToTrigger;
        Show(m_counterDefeatEnemy, ready);
        if (!ready || Armed) return;
        Armed = true;
        if (kills > 0) SoundManager.PlaySound("relic-ready");
    }

    /// <summary>Begins the count anew once the effect was used. Called before the flag changes.</summary>
    protected void OnArmed(bool armed)
    {
        if (armed) return;
        m_counterDefeatEnemy = 0;
        Count(0);
        Worked();
    }

    protected override int GetRelicProgress() => m_counterDefeatEnemy;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Armed) Armed = false;
    }
}
