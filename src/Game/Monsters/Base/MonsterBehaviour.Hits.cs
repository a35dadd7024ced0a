namespace Wickward.Game;

/// <summary>What a hit does to a monster of a room beyond what it does to all enemies.</summary>
public abstract partial class MonsterBehaviour
{
    /// <summary>A blow that leaves less than this share of its health, and less than half of itself, kills: nobody stands there with four points.</summary>
    const float HardlyAlive = 0.1f;

    public override void OnHit(DamageDealerInfo info)
    {
        base.OnHit(info);
        if (IsBlow(info)) m_blows++;
    }

    /// <summary>Flames and poison hurt, but nobody reels from them.</summary>
    static bool IsBlow(DamageDealerInfo info) => info.type != AttackType.StatusEffect;

    protected override bool Blocks(DamageDealerInfo info) => ApplyCommanderBuffEffects() | Shielded;

    protected override void UpdateHealth(DamageDealerInfo info)
    {
        var before = m_currentHP;
        base.UpdateHealth(info);
        if (info.type == AttackType.Weapon && m_currentHP < Math.Min(maxHP * HardlyAlive, (before - m_currentHP) / 2f)) m_currentHP = Math.Min(m_currentHP, 0);
    }

    protected override void OnHurt(DamageDealerInfo info, bool blocked)
    {
        TakeLastStand();
        if (RelicBridge.IsRelicDeathGambitActive())
        {
            m_currentHP = Math.Min(m_currentHP, 0);
            RelicBridge.ActiveRelicDeathGambit(false);
        }
        if (!isDead && hitStopAttack && !StandsFirm && !blocked && IsBlow(info)) BreakOffAttacks();
    }

    /// <summary>Out of the floor, or into something that nothing survives: no shelter and no last word helps there.</summary>
    public void Perish()
    {
        if (isDead) return;
        LoseShelter();
        OnHit(new() { physicalDamage = m_currentHP, lastPos = Object.Position });
    }

    protected virtual void LoseShelter()
    {
        DropBuffs();
        m_shields = 0;
    }

    protected override void ShowBlock()
    {
        if (effectOnHitShield == null) base.ShowBlock();
        else Scene.Instantiate(effectOnHitShield, Object.Parent).Position = Middle;
    }

    protected override void ShowHealth()
    {
        if (!m_activeHpBar || TraitBridge.HasTrait("trait-alexithymia")) return;
        GameController.UpdateEnemyHp(new(MonsterName, m_level, Math.Max(m_currentHP, 0), maxHP));
        m_healthBar?.UpdateHealthBar((float)m_currentHP / maxHP);
    }

    /// <summary>Ice breaks off what it was about to do, and takes the last shove out of it.</summary>
    protected override void OnFrozen()
    {
        BreakOffAttacks();
        m_push?.Stop();
        m_push = null;
        m_isKnockedBack = false;
    }
}
