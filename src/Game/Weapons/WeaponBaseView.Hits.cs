using System.Collections;

namespace Wickward.Game;

/// <summary>Who is struck while a swing is out, how hard, and what it does to the picture.</summary>
public abstract partial class WeaponBaseView
{
    const int Targets = 1 << GameLayer.MonsterHit | 1 << GameLayer.Strikable, Vulnerable = 0, Frozen = 2;
    const float HitStop = 0.05f, CritHitStop = 0.1f, StoppedTime = 0.02f;

    protected bool m_isRandomCrit, m_isSuperCrit;
    readonly HashSet<SceneObject> m_hitAttackTrigger = [];
    readonly List<Collider> m_found = [];
    static readonly List<STObjectInteractive> s_hittable = [];

    protected virtual float CritChance => ModuleBridge.GetCharacterCriticalChance();

    protected void RandomizeCrit()
    {
        m_isRandomCrit = Chance.Roll(CritChance);
        m_isSuperCrit = Chance.Roll(0.5f * CritChance + ModuleBridge.GetCharacterSuperCriticalChance());
    }

    protected virtual void OnAttack(MeleeAttackInfo attackInfo)
    {
        if (IsActiveAndEnabled) StartRoutine(HitWindow(attackInfo, StatusEffectsOf(attackInfo)));
    }

    /// <summary>One target a frame, so that a blow through a crowd is seen to go through it.</summary>
    IEnumerator HitWindow(MeleeAttackInfo attackInfo, (bool critical, List<(int, float)> effects) status)
    {
        var struck = new HashSet<SceneObject>();
        if (attackInfo.isHeavyAttack) GameController.ShakeCamera();
        while (m_isFighting && m_canHit)
        {
            var (place, size) = AttackArea(attackInfo.step);
            Physics.OverlapBox(place, size, 0, Targets, m_found);
            StrikeOne(m_found, struck, attackInfo, status);
            CheckAttackTrigger(m_found);
            Physics.OverlapBox(place, size, 0, 1 << GameLayer.EnemyShot, m_found);
            foreach (var shot in m_found) shot.Object.GetInParents<ICanBeBlocked>()?.Blocked(m_projectileBlockingTier);
            yield return null;
        }
    }

    /// <summary>The struck box in the world, on the side to which the hero looks.</summary>
    protected (Vector2 Place, Vector2 Size) AttackArea(WeaponMeleeComboProperty step)
    {
        var scale = player.Object.WorldScale;
        return (player.Object.Position + step.hitboxOffset * scale, step.hitboxSize * Vector2.Abs(scale));
    }

    void StrikeOne(List<Collider> found, HashSet<SceneObject> struck, MeleeAttackInfo attackInfo, (bool critical, List<(int, float)> effects) status)
    {
        foreach (var collider in found)
        {
            s_hittable.Clear();
            collider.Object.GetAll(s_hittable);
            var target = s_hittable.Find(o => o.Enabled) ?? collider.Object.GetInParents<STObjectInteractive>();
            if (target == null || target.isDead || !struck.Add(target.Object)) continue;
            var hit = HitOf(target, attackInfo, status);
            target.OnHit(hit);
            Feel(hit);
            Reward(target, attackInfo, hit);
            ModuleBridge.RemovePlayerStatusByInteractOnFirstStrike();
            GameController.PlayerAttack();
            return;
        }
    }

    DamageDealerInfo HitOf(STObjectInteractive target, MeleeAttackInfo attackInfo, (bool critical, List<(int, float)> effects) status)
    {
        var forced = attackInfo.isWeaponCrit;
        if (target is IMonsterStatusEffect { IsKillable: true } monster) forced |= status.critical || monster.HasStatusEffect(Vulnerable) || monster.HasStatusEffect(Frozen);
        var hit = GetDamageAfterCalculated(attackInfo.damageModifier, forced);
        hit.knockbackStrength = attackInfo.knockbackStrength;
        hit.statusEffects = status.effects;
        hit.cooldownOnHit = attackInfo.cooldownOnHit;
        hit.isHeavyAttack = attackInfo.isHeavyAttack;
        return hit;
    }

    /// <summary>A short stop and a small shake: the blow has met something.</summary>
    static void Feel(DamageDealerInfo hit)
    {
        GameController.ShakeCameraWeak();
        var stop = hit.isCritical || hit.isHeavyAttack ? CritHitStop : HitStop;
        var id = ModuleBridge.StartSlowMotion(StoppedTime, stop);
        Tweens.After(stop, () => ModuleBridge.StopSlowMotion(id)).SetUnscaled();
    }

    static void Reward(STObjectInteractive target, MeleeAttackInfo attackInfo, DamageDealerInfo hit)
    {
        if (target is not IMonsterStatusEffect { IsKillable: true }) return;
        if (attackInfo.manaHealPerAttack > 0) ModuleBridge.UpdateMana(attackInfo.manaHealPerAttack);
        var life = ModuleBridge.GetOutputStat(OutputCharacterStatType.LifestealRate, 0) * hit.physicalDamage;
        if (life > 0) ModuleBridge.UpdateHP(life);
    }

    public DamageDealerInfo GetDamageAfterCalculated(float damageModifier, bool isWeaponCrit)
    {
        var damage = CalculateWeaponDamage(ModuleBridge.GetCharacterPhysicalDamage(ModuleBridge.GetCharacterStrength()), damageModifier);
        var (critical, super) = (isWeaponCrit || m_isRandomCrit, isWeaponCrit && m_isSuperCrit);
        if (critical) damage *= ModuleBridge.GetCharacterCritDamageModifier();
        if (super) damage *= ModuleBridge.GetCharacterSuperCritDamageModifier();
        return new() { isCritical = critical, isSuperCritical = super, physicalDamage = (int)Math.Round((double)damage), attacker = player.Object, type = AttackType.Weapon };
    }

    protected virtual float CalculateWeaponDamage(float physicalDamage, float damageModifier) => physicalDamage * damageModifier + m_weaponStatsInfo.basePower;

    /// <summary>What the hero's state and his relics add to every hit of a swing.</summary>
    protected virtual (bool critical, List<(int, float)> effects) StatusEffectsOf(MeleeAttackInfo attackInfo)
    {
        var effects = new List<(int, float)>();
        if (ModuleBridge.IsPlayerHasStatusCloaked()) effects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_VULNERABLE_ID, -1));
        for (var i = RelicBridge.GetRelicAmountByID("relic-venomous-fang"); i > 0; i--) effects.Add((ModuleBridge.STATUS_EFFECT_ENEMY_POISON_ID, -1));
        return (attackInfo.affectedByCharged && ModuleBridge.IsPlayerHasStatusCharged(), effects);
    }

    /// <summary>Switches answer once for each time the hero begins to fight.</summary>
    void CheckAttackTrigger(List<Collider> found)
    {
        DamageDealerInfo? hit = null;
        foreach (var collider in found)
            if (collider.Object.Get<AttackHitTriggerHelper>() is { } relay && m_hitAttackTrigger.Add(collider.Object))
                relay.OnHit(hit ??= new() { attacker = player.Object });
    }
}
