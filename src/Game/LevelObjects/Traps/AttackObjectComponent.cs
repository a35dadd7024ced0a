namespace Wickward.Game;

/// <summary>The part of a trap that strikes other things: relays of level objects, and monsters where it may.</summary>
public sealed class AttackObjectComponent : Component
{
    int m_damage = 10;
    bool m_canAttackMonster;
    bool m_isUseColliderStay = true;
    [Live] DamageDealerInfo? m_infor;

    protected override void Awake() => m_infor ??= new DamageDealerInfo { physicalDamage = m_damage, attacker = Object };

    public void UpdateDamage(int damage, SceneObject attacker)
    {
        m_damage = damage;
        m_infor ??= new DamageDealerInfo();
        m_infor.attacker = attacker;
        m_infor.physicalDamage = damage;
    }

    protected override void OnTriggerEnter(Collider other) => Strike(other.Object);
    protected override void OnCollisionEnter(Collision collision) => Strike(collision.Touched());

    protected override void OnTriggerStay(Collider other)
    {
        if (m_isUseColliderStay) Strike(other.Object);
    }

    protected override void OnCollisionStay(Collision collision)
    {
        if (m_isUseColliderStay) Strike(collision.Touched());
    }

    void Strike(SceneObject other)
    {
        if (m_infor == null) return;
        m_infor.lastPos = other.Position;
        if (other.Get<EnemyHitTriggerHelper>() is { } relay)
        {
            m_infor.attacker = Object;
            relay.OnHit(new DamageDealerInfo(m_infor));
        }
        if (m_canAttackMonster && other.Layer is GameLayer.Monster or GameLayer.MonsterHit && other.GetInParents<STObjectInteractive>() is { } monster)
            monster.OnHit(new DamageDealerInfo(m_infor));
    }
}
