namespace Wickward.Game;

/// <summary>Strikes everything in its area, again and again: the aura around the hero.</summary>
public sealed class ObjectDealDamagePerTick : Component
{
    LayerMask m_enemyContactFilter = new(AttackHitbox.Enemies);
    int m_damagePerTick = 1;
    float m_durationBetweenTick = 0.5f;
    bool m_shakeOnHit;
    Collider m_collider = null!;

    [Live] DamageDealerInfo? m_damageInfo;
    [Live] float m_timer;
    readonly List<Collider> m_found = [];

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

    void Tick()
    {
        m_damageInfo ??= new() { physicalDamage = m_damagePerTick, attacker = Object };
        m_damageInfo.lastPos = Object.Position;
        Physics.OverlapCollider(m_collider, m_enemyContactFilter, m_found);
        m_found.RemoveAll(static found => found.Object.Tag == GameTag.SWITCH);
        if (Struck.Hit(m_found, m_damageInfo) > 0 && m_shakeOnHit) GameController.ShakeCameraWeak();
    }
}
