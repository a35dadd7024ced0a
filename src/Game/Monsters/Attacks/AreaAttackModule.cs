using System.Collections;

namespace Wickward.Game;

/// <summary>An attack with areas that hurt for a while. Its owner may drift along his blow as long as they last.</summary>
public abstract class AreaAttackModule : AttackModule
{
    protected float m_attackDuration = 1;
    bool m_moveWhileAuraActive;
    float m_speed = 2;
    [Live] Routine? m_attackTimer;

    protected static void SetDamage(SceneObject[] areas, int damage, STObjectInteractive attacker)
    {
        foreach (var area in areas)
        {
            area.Need<STObjectDealDamage>().UpdateDamage(damage, attacker.Object);
            area.SetActive(false);
        }
    }

    /// <summary>Loops the clip until the areas are gone.</summary>
    protected override void AttackAnimation()
    {
        if (m_useAnimation) Play(m_loopAttackAnim, null, null, loop: true);
        if (m_attackAudio != "") SoundManager.PlaySoundAt(m_attackAudio, Object.Position);
        Release();
        m_attackTimer = StartRoutine(IAttackDuration());
    }

    IEnumerator IAttackDuration()
    {
        var body = m_moveWhileAuraActive ? m_monsterBehavior.Get<Body>() : null;
        for (var time = 0f; time < m_attackDuration;)
        {
            yield return Wait.NextStep;
            if (!Acts) continue;
            time += Time.Step;
            if (body != null) body.Velocity = Aim.Unit(m_direction) * m_speed;
        }
        m_attackTimer = null;
        TakeBack();
        Recover();
    }

    /// <summary>Ends the areas, so that nothing of them hurts any more.</summary>
    protected abstract void TakeBack();

    public override void StopAttack()
    {
        m_attackTimer?.Stop();
        m_attackTimer = null;
        TakeBack();
        base.StopAttack();
    }
}
