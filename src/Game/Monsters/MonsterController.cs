namespace Wickward.Game;

/// <summary>Stands on the root of every monster: which of its variants it becomes, and whether it leads the others.</summary>
public sealed class MonsterController : Component
{
    const int HighestTier = 2;

    bool m_canUpgradeToCommander = true, m_isMiniboss;
    float m_attackScaling = 1, m_hpScaling = 1;
    /// <summary>Those beside it, by rank: the first for the many, the last for commanders and minibosses.</summary>
    [Live] readonly List<MonsterBehaviour> m_monsterBehaviours = [];
    [Live] MonsterBehaviour? m_behaviour;
    [Live] bool m_isCommander;

    public bool CanUpgradeToCommander => m_canUpgradeToCommander;
    public MonsterBehaviour? CurrentBehavior => m_behaviour;

    public void UpdateTier(int tier, bool isCommander)
    {
        if (m_behaviour != null) return;
        Object.GetAll(m_monsterBehaviours);
        m_isCommander = isCommander || m_isMiniboss;
        if (m_isMiniboss) tier = HighestTier;
        // Where a species does not change with its rank, the last kind stands for the higher ones.
        m_behaviour = m_monsterBehaviours[Math.Min(tier, m_monsterBehaviours.Count - 1)];
        m_behaviour.Tier = tier + 1;
        foreach (var other in m_monsterBehaviours)
            if (other != m_behaviour) Scene.Destroy(other);
    }

    public void Init()
    {
        m_behaviour!.Enabled = true;
        m_behaviour.Init(m_isCommander, m_isMiniboss ? m_attackScaling : 1, m_isMiniboss ? m_hpScaling : 1);
    }
}
