namespace Wickward.Game;

/// <summary>Makes every few actions one stronger, blows and skills alike. A hit on the hero begins the count anew.</summary>
public sealed class RelicCursedStrikes : RelicObject
{
    int m_hitNumberToTrigger = 6;
    [Live] int m_counterHit;

    protected override void Begin()
    {
        m_counterHit = Restored(0);
        GameController.playerAttackEvent += OnPlayerAttack;
        SpellController.fireSpellEvent += OnFireSkill;
        TalentController.fireTalentEvent += OnFireSkill;
        GameController.hitPlayerEvent += OnHitPlayer;
        Paint();
    }

    void OnPlayerAttack()
    {
        // Beyond that number the strong one has struck, and the count begins anew.
        m_counterHit = m_counterHit < m_hitNumberToTrigger ? m_counterHit + 1 : 0;
        Paint();
    }

    void OnFireSkill(int id) => OnPlayerAttack();

    void OnHitPlayer(DamageDealerInfo hit)
    {
        m_counterHit = 0;
        Paint();
    }

    void Paint()
    {
        var ready = m_counterHit >= m_hitNumberToTrigger;
        Show(m_counterHit, ready);
        Strength = ready ? 1 : 0;
    }

    protected override int GetRelicProgress() => m_counterHit;
}
