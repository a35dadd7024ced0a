namespace Wickward.Game;

/// <summary>Strikes everything in its area, again and again: the aura around the hero.</summary>
public sealed class ObjectDealDamagePerTick : Component
{
    LayerMask m_enemyContactFilter = new(1 << GameLayer.MonsterHit | 1 << GameLayer.Strikable);
    int m_damagePerTick = 1;
    float m_durationBetweenTick = 0.5f;
    bool m_shakeOnHit;
    Collider m_collider = null!;

    [Live] DamageDealerInfo? m_damageInfo;
    [Live] float m_timer;
    readonly List<Collider> m_found = [];
    readonly List<STObjectInteractive> m_struck = [];

    protected override void OnEnable()
    {
        m_timer = 0;
        Tick();
    }

    protected override void Update()
    {
        m_timer += Time.Delta;
        if (m_timer <= m_durationBetweenTick) return;
        m_timer = 0;
        Tick();
    }

    public void UpdateDamage(int damage, SceneObject attackSource)
    {
        m_damagePerTick = damage;
        m_damageInfo ??= new();
        m_damageInfo.physicalDamage = damage;
        m_damageInfo.attacker = attackSource;
    }

    /// <summary>Once each, however many parts of a body are inside.</summary>
    void Tick()
    {
        m_damageInfo ??= new() { physicalDamage = m_damagePerTick, attacker = Object };
        m_damageInfo.lastPos = Object.Position;
        Physics.OverlapCollider(m_collider, m_enemyContactFilter, m_found);
        m_struck.Clear();
        foreach (var found in m_found)
        {
            if (found.Object.Tag == GameTag.SWITCH || found.Object.GetInParents<STObjectInteractive>() is not { } target || m_struck.Contains(target)) continue;
            m_struck.Add(target);
            target.Object.SendMessage("OnHit", m_damageInfo);
        }
        if (m_shakeOnHit && m_struck.Count > 0) GameController.ShakeCameraWeak();
    }
}
