namespace Wickward.Game;

/// <summary>Makes the hero stronger with each kill, up to a number, until he is hit.</summary>
public sealed class RelicSpecterFury : RelicObject
{
    int m_maxKillCount = 5;
    [Live] int m_enemyKilled;

    protected override void Begin()
    {
        m_enemyKilled = Restored(0);
        GameController.monsterDeadEvent += OnMonsterDead;
        GameController.hitPlayerEvent += OnPlayerHit;
        Paint();
    }

    void OnMonsterDead(SceneObject monster, DamageDealerInfo hit)
    {
        m_enemyKilled = Math.Min(m_enemyKilled + 1, m_maxKillCount);
        Paint();
    }

    void OnPlayerHit(DamageDealerInfo hit)
    {
        m_enemyKilled = 0;
        Paint();
    }

    /// <summary>Applies the template's change once for each kill.</summary>
    void Paint()
    {
        Strength = m_enemyKilled;
        Show(m_enemyKilled, m_enemyKilled >= m_maxKillCount);
    }

    protected override int GetRelicProgress() => m_enemyKilled;
}
