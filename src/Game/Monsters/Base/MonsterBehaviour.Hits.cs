using System.Collections;

namespace Wickward.Game;

/// <summary>A hit and all that it sets going: number, flash, stop, shove, bar.</summary>
public abstract partial class MonsterBehaviour
{
    protected float m_hitLightAttackTimeSlowMotion = 0.1f, m_hitHeavyAttackTimeSlowMotion = 0.15f, m_stunTime = 0.25f;
    protected Vector2 m_deadKnockbackForceRange = new(3, 6);
    [Live] Routine? m_hitStop, m_push;

    public virtual bool HasStatusEffect(int statusId) => m_statuses?.HasStatusEffect(statusId) == true;

    public override void OnHit(DamageDealerInfo info)
    {
        if (!Enabled || isDead) return;
        m_attackerCache = info;
        // Ice holds until the next blow.
        if (HasStatusEffect(StatusEffectBridge.STATUS_EFFECT_MONSTER_FROZEN)) m_statuses!.EndMonsterStatusEffect(StatusEffectBridge.STATUS_EFFECT_MONSTER_FROZEN);
        if (audiosHit.Length > 0) SoundManager.PlaySoundAt(Chance.Pick(audiosHit), Object.Position);
        Strengthen(info);
        UpdateHealth(info);
        foreach (var (status, seconds) in info.statusEffects) ApplyStatus(status, seconds);
        if (isDead) Dead();
        if (info.attacker is { Alive: true, Tag: GameTag.PLAYER } && !isDead)
        {
            m_hitStop?.Stop();
            m_hitStop = StartRoutine(HitStop(info.isHeavyAttack ? m_hitHeavyAttackTimeSlowMotion : m_hitLightAttackTimeSlowMotion));
        }
        ShowHit(info);
        if (hitStopAttack) foreach (var attack in m_attacks) attack.StopAttack();
        if (info.attacker.IsAlive()) Knockback(info.attacker, info.attacker.Position, info.knockbackStrength);
        if (m_activeHpBar && !TraitBridge.HasTrait("trait-alexithymia"))
        {
            GameController.UpdateEnemyHp(new(MonsterName, m_level, Math.Max(m_currentHP, 0), maxHP));
            m_healthBar?.UpdateHealthBar((float)m_currentHP / maxHP);
        }
        TalentBridge.ReduceTalentCooldownHit(info.cooldownOnHit);
    }

    /// <summary>Two relics make hits stronger: on the afflicted, and from afar.</summary>
    void Strengthen(DamageDealerInfo info)
    {
        var wrath = RelicBridge.GetRelicAmountByID("relic-wraith-wrath");
        if (wrath == 0 || m_statuses?.HasStatusEffect() != true) return;
        info.physicalDamage = (int)(info.physicalDamage * (1 + 0.2f * wrath));
        info.magicalDamage = (int)(info.magicalDamage * (1 + 0.2f * wrath));
    }

    protected override void UpdateHealth(DamageDealerInfo info)
    {
        if (!canBeKilled) return;
        var physical = Opened(info.physicalDamage, StatusEffectBridge.STATUS_EFFECT_MONSTER_ARMOR_BREAK);
        var magical = Opened(info.magicalDamage, StatusEffectBridge.STATUS_EFFECT_MONSTER_MAGIC_BREAK);
        m_currentHP -= physical + magical;
        if (physical + magical <= 0 || TraitBridge.HasTrait("trait-alexithymia")) return;
        var kind = info.isSuperCritical ? "monster-super-crit-damage-received" : info.isCritical ? "monster-crit-damage-received" : "monster-damage-received";
        ModuleBridge.CreateFloatingText(new($"-{physical + magical}", (m_damageTextOrigin ?? Object).Position, kind));
    }

    /// <summary>More of it gets through where the status lies.</summary>
    int Opened(int damage, int status) =>
        HasStatusEffect(status) ? (int)(damage * (1 + StatusEffectBridge.GetEnemyStatusEffectInfo(status)!.customValue[0])) : damage;

    void ApplyStatus(int status, float seconds)
    {
        if (isDead || m_statuses == null) return;
        m_statuses.ApplyMonsterStatusEffects(status, seconds);
        if (status == StatusEffectBridge.STATUS_EFFECT_MONSTER_FROZEN) ActiveFrozen(true);
    }

    public void ActiveFrozen(bool active)
    {
        if (active) Stop(StopReason.Frozen);
        else Resume(StopReason.Frozen);
    }

    void ShowHit(DamageDealerInfo info)
    {
        if (info.physicalDamage + info.magicalDamage <= 0) return;
        if (GameAssetManager.api.gameConfig.GetMonsterHitEffect(WeaponBridge.GetCurrentWeaponId()) is { } effect) Scene.Instantiate(effect, Object.Parent).Position = Middle;
        HitAnimation();
        InitEffectBlood();
        skeleton?.Get<HurtFlashEffect>()?.Fade();
    }

    IEnumerator HitStop(float seconds)
    {
        Stop(StopReason.HitStop);
        yield return Wait.RealSeconds(seconds);
        Resume(StopReason.HitStop);
    }

    /// <summary>Up and away from the blow, fading; the dead fly furthest.</summary>
    protected override void Knockback(SceneObject attacker, Vector2 position, float knockbackStrength)
    {
        if (attacker == Object || knockbackStrength <= 0 || m_body.Kind != BodyKind.Dynamic || !canBeKnockback) return;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(position.Y > Middle.Y && !onlyKnockbackUp ? 120 : 60));
        var direction = new Vector2(position.X < Middle.X ? sin : -sin, cos);
        m_push?.Stop();
        m_push = StartRoutine(IKnockback(direction * (knockbackRatio * 0.5f * knockbackStrength), GetKnockbackTime()));
    }

    protected override IEnumerator IKnockback(Vector2 velocity, float duration)
    {
        m_isKnockedBack = true;
        while (!startBehaviour && !isDead) yield return Wait.NextStep;
        var strength = isDead ? Chance.Range(m_deadKnockbackForceRange.X, m_deadKnockbackForceRange.Y) / 3 : 1;
        m_body.Velocity = Vector2.Zero;
        for (var time = 0f; time < duration; time += Time.Step)
        {
            m_body.Velocity = velocity * (1 - time / duration) * strength;
            yield return Wait.NextStep;
        }
        for (var time = 0f; time < m_stunTime || !CheckGrounded(); time += Time.Step)
        {
            if (m_isAirborneMonster || CheckGrounded()) m_body.Velocity = m_body.Velocity with { X = 0 };
            yield return Wait.NextStep;
        }
        m_isKnockedBack = false;
        m_push = null;
    }
}
