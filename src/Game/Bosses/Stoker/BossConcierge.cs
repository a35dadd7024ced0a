using System.Collections;

namespace Wickward.Game;

/// <summary>
/// The Head Stoker asks to change one's place all the time: away from him when he swings or turns the valve, up on a ledge when fire
/// runs along the floor, under him when he leaps. With every part of his life that is gone he shuts his plates, and knows one thing more.
/// </summary>
public sealed class BossConcierge : BossBehavior
{
    const int Slam = 0, Aura = 1, Flames = 2, Leap = 3;
    /// <summary>How often each is drawn, and from which phase on.</summary>
    static readonly float[] s_ratios = [0, 1, 1.3f, 1.3f];
    static readonly int[] s_unlocked = [0, 1, 0, 0];

    float m_nearAttackRange = 4.5f, m_moveSpeed = 6, m_flameMoveSpeed = 8, m_flameOffset = 1.6f, m_shieldDuration = 2.4f;
    /// <summary>Seconds between two skills, by phase.</summary>
    float[] m_idleDurations = [1.3f, 1.2f, 1.1f, 1, 0.9f, 0.8f];
    Template m_flameObject = null!;
    BossAura m_aura = null!;
    Skeleton m_shield = null!;

    [Live] int m_last = -1, m_nearCount;
    [Live] bool m_isBlockingDamage;

    protected override void UpdateStats()
    {
        base.UpdateStats();
        m_aura.Init(m_damage, Object);
        m_attacks[Aura].AttackCallback = static () => GameController.ShakeCameraWeak();
        m_attacks[Flames].AttackCallback = SendFlames;
        m_shield.Object.SetActive(false);
    }

    void SendFlames()
    {
        for (var side = -1; side <= 1; side += 2) Shoot(m_flameObject, Object.Position + new Vector2(side * m_flameOffset, 0.1f), new(side, 0), m_flameMoveSpeed);
    }

    protected override bool Blocks(DamageDealerInfo info) => m_isBlockingDamage || base.Blocks(info);

    protected override void ShowBlock() => ModuleBridge.CreateFloatingText(new(Texts.Get("boss-block"), Middle + new Vector2(0, 2), "monster-damage-received"));

    /// <summary>No single hit takes him past the next change; one that kills does.</summary>
    protected override void UpdateHealth(DamageDealerInfo info)
    {
        base.UpdateHealth(info);
        if (!isDead && m_phase < m_phaseThresholds.Length) m_currentHP = Math.Max(m_currentHP, (int)(m_phaseThresholds[m_phase] * maxHP));
    }

    protected override IEnumerator IFight()
    {
        while (true)
        {
            if (IsPhaseDue)
            {
                m_phase++;
                yield return IShield();
                // What he has just learned he shows at once.
                if (Array.IndexOf(s_unlocked, m_phase) is > 0 and var learned) yield return IUse(learned);
            }
            // Whoever keeps away from him does not always have the time that he needs on foot.
            if (HeroDistance <= m_nearAttackRange || Chance.Roll(0.5f)) yield return IRun("walk", m_moveSpeed, m_nearAttackRange - 1, 1.6f);
            yield return IUse(Choose());
            yield return IRest(m_idleDurations[m_phase]);
        }
    }

    IEnumerator IUse(int skill)
    {
        m_last = skill;
        UpdateDirection();
        if (skill == Aura) m_aura.Active();
        yield return IAttack(m_attacks[skill]);
    }

    float HeroDistance => Vector2.Distance(HeroPlace + Vector2.UnitY, Middle);

    int Choose()
    {
        var distance = HeroDistance;
        m_nearCount = m_last == Slam ? m_nearCount + 1 : 0;
        if (distance <= m_nearAttackRange && m_nearCount < 2 && Chance.Roll(0.6f)) return Slam;
        Span<float> weights = stackalloc float[s_ratios.Length];
        for (var i = 1; i < weights.Length; i++)
            weights[i] = i == m_last || s_unlocked[i] > m_phase || i == Leap && distance < m_nearAttackRange ? 0 : s_ratios[i];
        return Chance.Weighted(weights) is > 0 and var drawn ? drawn : Slam;
    }

    /// <summary>He roars behind his plates; his looks change meanwhile.</summary>
    IEnumerator IShield()
    {
        m_isBlockingDamage = true;
        m_shield.Object.SetActive(true);
        m_shield.Play("start");
        SoundManager.PlaySoundAt(SoundOf("shield"), Object.Position);
        yield return IPlay("shield-prepare");
        WearPhase();
        m_shield.Play("loop", loop: true);
        skeleton!.Play("shield-loop", loop: true);
        yield return IRest(m_shieldDuration);
        m_shield.Play("end");
        yield return IPlay("shield-end");
        m_isBlockingDamage = false;
        yield return IRest(0.3f);
        m_shield.Object.SetActive(false);
    }

    protected override void WearPhase()
    {
        if (m_phase >= 3) skeleton!.SetSkin(m_phase >= 5 ? "phase-3" : "phase-2");
    }

    protected override void OnDying()
    {
        m_aura.Inactive();
        m_shield.Object.SetActive(false);
        m_isBlockingDamage = false;
    }
}
