namespace Wickward.Game;

/// <summary>What a hit does to it beyond what it does to all enemies.</summary>
public abstract partial class RoomMonster
{
    /// <summary>A blow that leaves less than this share of its health, and less than half of itself, kills: nobody stands there with four points.</summary>
    const float HardlyAlive = 0.1f;

    public override void OnHit(DamageDealerInfo info)
    {
        base.OnHit(info);
        if (IsBlow(info)) m_blows++;
    }

    /// <summary>Flames and poison hurt, but nobody reels from them.</summary>
    protected static bool IsBlow(DamageDealerInfo info) => info.type != AttackType.StatusEffect;

    protected override void UpdateHealth(DamageDealerInfo info)
    {
        var before = m_currentHP;
        base.UpdateHealth(info);
        if (info.type == AttackType.Weapon && m_currentHP < Math.Min(maxHP * HardlyAlive, (before - m_currentHP) / 2f)) m_currentHP = Math.Min(m_currentHP, 0);
    }

    protected override void OnHurt(DamageDealerInfo info, bool blocked)
    {
        if (RelicBridge.IsRelicDeathGambitActive())
        {
            m_currentHP = Math.Min(m_currentHP, 0);
            RelicBridge.ActiveRelicDeathGambit(false);
        }
        if (!isDead && hitStopAttack && !StandsFirm && !blocked && IsBlow(info)) BreakOffAttacks();
    }

    /// <summary>Whatever it was about to do does not come.</summary>
    protected abstract void BreakOffAttacks();

    /// <summary>Out of the floor, or into something that nothing survives: no shelter and no last word helps there.</summary>
    public void Perish()
    {
        if (isDead) return;
        LoseShelter();
        OnHit(new() { physicalDamage = m_currentHP, lastPos = Object.Position });
        if (isDead || !canBeKilled) return;
        m_currentHP = 0;
        Dead();
    }

    protected virtual void LoseShelter() { }

    /// <summary>Ice breaks off what it was about to do, and takes the last shove out of it.</summary>
    protected override void OnFrozen()
    {
        BreakOffAttacks();
        m_push?.Stop();
        m_push = null;
        m_isKnockedBack = false;
    }
}
