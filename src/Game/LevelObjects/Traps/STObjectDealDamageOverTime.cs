namespace Wickward.Game;

/// <summary>Hurts the hero in even intervals while he stays in touch.</summary>
public sealed class STObjectDealDamageOverTime : Component
{
    int m_damage = 10;
    float m_duration = 0.5f;
    [Live] DamageDealerInfo? m_infor;
    [Live] double m_timer;

    public float Duration => m_duration;

    protected override void Awake() => UpdateDamage(m_damage, m_duration);

    public void UpdateDamage(int damage, float duration)
    {
        m_damage = damage;
        m_duration = duration;
        m_infor ??= new DamageDealerInfo { attacker = Object };
        m_infor.physicalDamage = damage;
    }

    protected override void OnTriggerStay(Collider other) => Hurt(other.Object);
    protected override void OnCollisionStay(Collision collision) => Hurt(collision.Touched());

    void Hurt(SceneObject other)
    {
        if (other.Tag != GameTag.PLAYER || m_infor == null || Time.Now < m_timer) return;
        m_timer = Time.Now + m_duration;
        m_infor.lastPos = other.Position;
        GameController.HitPlayer(m_infor);
    }
}
