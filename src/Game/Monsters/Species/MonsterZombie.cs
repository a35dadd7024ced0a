namespace Wickward.Game;

/// <summary>
/// It sleeps until somebody comes near, and then walks its way up and down and throws itself forward again and again, whoever is there: it
/// looks for nobody, so do not stand in its lane.
/// </summary>
public sealed class MonsterZombie : MonsterWalker
{
    string m_animRise = "rise";
    SceneObject m_normalDamageDealer = null!;
    [Live] bool m_burrowed = true, m_rising;

    protected override string RestClip => m_burrowed ? base.RestClip : m_animWalk;

    protected override void UpdateStats(float attackScaling, float hpScaling)
    {
        base.UpdateStats(attackScaling, hpScaling);
        m_normalDamageDealer.Need<STObjectDealDamage>().UpdateDamage(TouchDamage, Object);
        m_normalDamageDealer.SetActive(!m_burrowed);
    }

    protected override void FixedUpdate()
    {
        if (!m_burrowed) base.FixedUpdate();
        else if (Hunts && !m_rising && !isDead && startBehaviour && !m_isKnockedBack) WakeUp();
    }

    void WakeUp()
    {
        m_rising = true;
        UpdateDirection();
        SoundManager.PlaySoundAt(SoundOf("wake"), Object.Position);
        var rise = skeleton!.Play(m_animRise);
        rise.Completed += _ => Awaken();
        // A blow does not put it to sleep again.
        rise.Interrupted += _ => Awaken();
    }

    void Awaken()
    {
        if (isDead || !m_burrowed) return;
        m_burrowed = false;
        m_normalDamageDealer.SetActive(true);
    }

    protected override void Hunt() => Patrol();

    protected override bool IsEager => true;

    protected override void TryAttack()
    {
        if (!m_attacks[0].InCooldown && !IsBlocked(m_direction)) Begin(m_attacks[0], Object);
    }

    /// <summary>While it draws back it can be passed.</summary>
    protected override void Attack()
    {
        base.Attack();
        m_normalDamageDealer.SetActive(false);
    }

    protected override void AttackComplete()
    {
        base.AttackComplete();
        m_normalDamageDealer.SetActive(!isDead);
    }

    protected override void Dead()
    {
        m_normalDamageDealer.SetActive(false);
        base.Dead();
    }
}
