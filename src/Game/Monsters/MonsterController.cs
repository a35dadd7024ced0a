namespace Wickward.Game;

/// <summary>Stands on the root of every monster: which of its variants it becomes, and whether it leads the others.</summary>
public sealed class MonsterController : Component
{
    /// <summary>By rank: the first for the many, the last for commanders and minibosses.</summary>
    MonsterBehaviour[] m_monsterBehaviours = [];
    bool m_canUpgradeToCommander = true, m_isMiniboss;
    float m_attackScaling = 1, m_hpScaling = 1;
    [Live] MonsterBehaviour? m_behaviour;
    [Live] bool m_isCommander;

    public bool CanUpgradeToCommander => m_canUpgradeToCommander;
    public MonsterBehaviour? CurrentBehavior => m_behaviour;

    public void UpdateTier(int tier, bool isCommander)
    {
        if (m_behaviour != null) return;
        m_isCommander = isCommander || m_isMiniboss;
        var chosen = m_isMiniboss ? m_monsterBehaviours.Length - 1 : tier % m_monsterBehaviours.Length;
        for (var i = 0; i < m_monsterBehaviours.Length; i++)
        {
            if (i == chosen) m_behaviour = m_monsterBehaviours[i];
            else Scene.Destroy(m_monsterBehaviours[i]);
        }
    }

    public void Init()
    {
        m_behaviour!.Enabled = true;
        m_behaviour.Init(m_isCommander, m_isMiniboss ? m_attackScaling : 1, m_isMiniboss ? m_hpScaling : 1);
    }
}
