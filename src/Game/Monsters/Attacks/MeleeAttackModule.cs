namespace Wickward.Game;

/// <summary>A blow: the clip winds up, opens the struck area at "attack" and shuts it at "end_attack".</summary>
public class MeleeAttackModule : AttackModule
{
    protected string m_startUpAttackAnim = "", m_loopAttackAnim = "attack", m_endAttackAnim = "";
    /// <summary>A push along the blow when it begins to hurt.</summary>
    protected float m_attackLaunchForce;
    protected SceneObject m_attackCollider = null!;

    public override void Init(int damage, STObjectInteractive attacker)
    {
        base.Init(damage, attacker);
        m_attackCollider.SetActive(false);
        m_attackCollider.Need<STObjectDealDamage>().UpdateDamage(damage, attacker.Object);
    }

    public override void ApplyCommanderBuff(float movementSpeedBonus, float attackRateBonus)
    {
        base.ApplyCommanderBuff(movementSpeedBonus, attackRateBonus);
        m_attackLaunchForce *= 1 + movementSpeedBonus;
    }

    protected override void Begin(int number)
    {
        if (m_startUpAttackAnim == "") Strike(number);
        else m_skeleton.Play(m_startUpAttackAnim).Completed += _ => { if (IsCurrent(number)) Strike(number); };
    }

    void Strike(int number)
    {
        StartUpCompleteCallback?.Invoke();
        var blow = m_skeleton.Play(m_loopAttackAnim);
        blow.Event += (_, name) =>
        {
            if (!IsCurrent(number)) return;
            if (name == "glint") Warn();
            else if (name == "attack") DoMeleeAttack();
            else if (name == "end_attack") EndHit();
        };
        blow.Completed += _ =>
        {
            if (!IsCurrent(number)) return;
            EndHit();
            if (m_endAttackAnim == "") Complete();
            else m_skeleton.Play(m_endAttackAnim).Completed += _ => { if (IsCurrent(number)) Complete(); };
        };
    }

    protected virtual void DoMeleeAttack()
    {
        if (m_attackAudio != "") SoundManager.PlaySoundAt(m_attackAudio, Object.Position);
        if (m_attackLaunchForce != 0) m_parent.Need<Body>().Velocity += m_direction * m_attackLaunchForce;
        m_attackCollider.SetActive(true);
        AttackCallback?.Invoke();
    }

    void EndHit()
    {
        if (!m_attackCollider.ActiveSelf) return;
        m_attackCollider.SetActive(false);
        LoopEndCallback?.Invoke();
    }

    public override void StopAttack()
    {
        base.StopAttack();
        m_attackCollider.SetActive(false);
    }
}
