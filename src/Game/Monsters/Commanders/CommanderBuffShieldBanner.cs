namespace Wickward.Game;

/// <summary>Commander buff that shelters everybody near it from hits, but neither its bearer nor other commanders, so that he has to fall first.</summary>
public sealed class CommanderBuffShieldBanner : CommanderBuffObject
{
    float m_shieldRange = 5;
    SceneObject m_rangeIndicator = null!;
    [Live] readonly List<MonsterBehaviour> m_monsters = [], m_near = [];

    public override void Init(MonsterController monster, CommanderBuffMonsterItem display)
    {
        base.Init(monster, display);
        m_rangeIndicator.LocalScale = new(m_shieldRange);
    }

    /// <summary>Looks for the sheltered on every step: monsters come, go, die and are taken away.</summary>
    protected override void FixedUpdate()
    {
        m_near.Clear();
        if (MonsterManager.Instance?.monsters is { } all)
        {
            for (var i = 0; i < all.Count; i++)
                if (all[i].IsAlive() && all[i].CurrentBehavior is { isDead: false, IsCommander: false, IsActiveAndEnabled: true } monster
                    && Vector2.Distance(monster.GetCenter().Position, Object.Position) <= m_shieldRange) m_near.Add(monster);
        }
        foreach (var monster in m_near) if (!m_monsters.Contains(monster)) monster.ActiveShield(true);
        foreach (var monster in m_monsters) if (!m_near.Contains(monster) && monster.IsAlive()) monster.ActiveShield(false);
        m_monsters.Clear();
        m_monsters.AddRange(m_near);
    }

    protected override void OnDestroy()
    {
        foreach (var monster in m_monsters) if (monster.IsAlive()) monster.ActiveShield(false);
    }
}
