namespace Wickward.Game;

/// <summary>Makes the hero stronger for each orb of health taken without need, up to a limit.</summary>
public sealed class RelicReaperFeast : RelicObject
{
    int m_maxStack = 3;
    [Live] int m_stackCount;

    protected override void Begin()
    {
        m_stackCount = Restored(0);
        LootController.lootHealingEvent += OnLootHealing;
        Paint();
    }

    void OnLootHealing(BridgeLootHealingInfo info)
    {
        if (info.lootType != (int)LootType.Health || m_stackCount >= m_maxStack || GameModel.m_hp < GameModel.m_maxHP) return;
        m_stackCount++;
        Paint();
        Worked();
    }

    void Paint()
    {
        Strength = m_stackCount;
        Show(m_stackCount, m_stackCount >= m_maxStack);
    }

    protected override int GetRelicProgress() => m_stackCount;
}
