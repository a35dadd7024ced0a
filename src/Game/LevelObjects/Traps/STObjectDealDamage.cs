namespace Wickward.Game;

/// <summary>Hurts the hero when he touches it. Whether it does is judged where his hits arrive: he may be immune, unseen or gone.</summary>
public sealed class STObjectDealDamage : Component
{
    int m_damage = 10;
    bool m_isStaticSpike;
    /// <summary>Staying in touch hurts again as soon as he can be hurt again.</summary>
    bool m_isUseColliderStay = true;
    float m_knockbackStrength;
    [Live] DamageDealerInfo? m_infor;

    /// <summary>After every hit that was handed on, whatever came of it.</summary>
    public event Action? onDamage;

    public int Damage => m_damage;
    public SceneObject? Source => m_infor?.attacker;

    protected override void Awake() => m_infor ??= Info(Object);

    DamageDealerInfo Info(SceneObject attacker) =>
        new() { physicalDamage = m_damage, isStaticSpike = m_isStaticSpike, attacker = attacker, knockbackStrength = m_knockbackStrength };

    /// <summary>May come before the dealer itself has woken.</summary>
    public void UpdateDamage(int damage, SceneObject attacker)
    {
        m_damage = damage;
        m_infor ??= Info(attacker);
        m_infor.attacker = attacker;
        m_infor.physicalDamage = damage;
    }

    protected override void OnTriggerEnter(Collider other) => PlayerChecking(other.Object);
    protected override void OnCollisionEnter(Collision collision) => PlayerChecking(collision.Touched());

    protected override void OnTriggerStay(Collider other)
    {
        if (m_isUseColliderStay) PlayerChecking(other.Object);
    }

    protected override void OnCollisionStay(Collision collision)
    {
        if (m_isUseColliderStay) PlayerChecking(collision.Touched());
    }

    public void PlayerChecking(SceneObject other)
    {
        if (other.Tag != GameTag.PLAYER || m_infor == null || !IsActiveAndEnabled) return;
        m_infor.lastPos = other.Position;
        GameController.HitPlayer(m_infor);
        Events.Raise(onDamage);
    }
}
