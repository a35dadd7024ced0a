namespace Wickward.Game;

/// <summary>Pays for hits on the hero with mana, a few times. Each orb of mana brings all blocks back.</summary>
public sealed class RelicWraithWard : RelicObject
{
    int m_blockMax = 2;
    float m_manaCost = 150;
    [Live] int m_blockRemaining;

    protected override void Begin()
    {
        m_blockRemaining = Restored(m_blockMax);
        GameController.updateManaEvent += OnUpdateMana;
        LootController.lootHealingEvent += OnLootHealing;
        RelicController.relicWraithWardOnBlock += OnBlock;
        OnUpdateMana(0);
    }

    void OnUpdateMana(float mana)
    {
        var ready = m_blockRemaining > 0 && GameModel.m_mana >= m_manaCost;
        Show(Math.Max(m_blockRemaining, 0), ready);
        if (ready != RelicBridge.IsRelicWraithWardActive()) RelicBridge.ActiveRelicWraithWard(ready);
    }

    void OnLootHealing(BridgeLootHealingInfo info)
    {
        if (info.lootType != (int)LootType.Mana) return;
        m_blockRemaining = m_blockMax;
        OnUpdateMana(0);
    }

    void OnBlock()
    {
        m_blockRemaining--;
        Worked();
        GameController.ChangeMana(-m_manaCost);
    }

    protected override int GetRelicProgress() => Math.Max(m_blockRemaining, 0);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (RelicBridge.IsRelicWraithWardActive()) RelicBridge.ActiveRelicWraithWard(false);
    }
}
