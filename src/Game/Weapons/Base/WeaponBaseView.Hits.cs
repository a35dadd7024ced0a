using System.Collections;

namespace Wickward.Game;

/// <summary>Who is struck while a blow is out, and what that does to him, to the hero and to the picture.</summary>
public abstract partial class WeaponBaseView
{
    const int Enemies = 1 << GameLayer.MonsterHit | 1 << GameLayer.Strikable, EnemyBullets = 1 << GameLayer.EnemyShot;

    [Live] readonly HashSet<SceneObject> m_hitAttackTrigger = [];
    [Live] readonly List<Collider> m_found = [];

    protected virtual void OnAttack(MeleeAttackInfo attackInfo)
    {
        if (!IsActiveAndEnabled) return;
        attackInfo.timeCheckingDamage = GetMeleeAttackTime(m_blow!.Clip);
        StartRoutine(IHit(attackInfo, GetWeaponStatusEffectInfo(attackInfo)));
    }

    /// <summary>From the moment in which the clip strikes to the one in which it is over; without such an end, to the end of the clip.</summary>
    protected float GetMeleeAttackTime(string clip)
    {
        var (attack, end) = (skeleton.EventTime(clip, "attack"), skeleton.EventTime(clip, "end_attack"));
        return attack < 0 ? 0 : (end > attack ? end : skeleton.Duration(clip)) - attack;
    }

    /// <summary>One target for each sixtieth of a second, so that a blow through a crowd is seen to go through it.</summary>
    IEnumerator IHit(MeleeAttackInfo attackInfo, WeaponStatusEffectInfo statusEffectInfo)
    {
        var struck = new HashSet<SceneObject>();
        var due = 1f;
        for (var time = 0f; m_isFighting && m_canHit && time < attackInfo.timeCheckingDamage - Time.Step / 2; time += Time.Delta)
        {
            for (; due > 0.5f; due--)
            {
                attackInfo.attackArea.Overlap(player.Object, Enemies, m_found);
                OnHit(m_found, attackInfo, statusEffectInfo, struck);
            }
            CheckAttackTrigger(m_found);
            CheckEnemyBulletHit(attackInfo);
            if (time == 0) CameraEffect(attackInfo.isHeavyAttack);
            yield return null;
            due += Time.Delta / Time.Step;
        }
    }

    /// <summary>Strikes the first who was not struck yet. Gives back the hit, or null when nobody is left.</summary>
    public DamageDealerInfo? OnHit(List<Collider> results, WeaponAttackInfo attackInfo, WeaponStatusEffectInfo statusEffectInfo, HashSet<SceneObject> struck)
    {
        foreach (var collider in results)
        {
            if (FindTarget(collider) is not { isDead: false } target || !struck.Add(target.Object)) continue;
            var hit = GetDamageInfo(target, attackInfo, statusEffectInfo);
            target.OnHit(hit);
            if (IsKillable(target)) Reward(attackInfo, hit);
            if (struck.Count == 1) Feel(hit, target);
            ModuleBridge.RemovePlayerStatusByInteractOnFirstStrike();
            GameController.PlayerAttack();
            return hit;
        }
        return null;
    }

    /// <summary>Who answers for a struck body: something on it, or the one to whom it belongs.</summary>
    static STObjectInteractive? FindTarget(Collider collider)
    {
        var components = collider.Object.Components;
        var any = false;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not STObjectInteractive target || !target.IsAlive()) continue;
            if (target.Enabled) return target;
            any = true;
        }
        return !any && collider.Object.GetInParents<STObjectInteractive>() is { Enabled: true } owner ? owner : null;
    }

    /// <summary>Blows give life and mana back only where there is something to kill.</summary>
    static bool IsKillable(STObjectInteractive target) => target is IMonsterStatusEffect { IsKillable: true };

    static void Reward(WeaponAttackInfo attackInfo, DamageDealerInfo hit)
    {
        if (attackInfo.manaHealPerAttack > 0) ModuleBridge.UpdateMana(attackInfo.manaHealPerAttack);
        var life = ModuleBridge.GetOutputStat(OutputCharacterStatType.LifestealRate, 0) * hit.physicalDamage;
        if (life > 0) ModuleBridge.UpdateHP(life);
    }

    /// <summary>What only answers to blows does so once for each time that the hero begins to fight.</summary>
    void CheckAttackTrigger(List<Collider> found)
    {
        DamageDealerInfo? hit = null;
        foreach (var collider in found)
            if (collider.Object.Get<AttackHitTriggerHelper>() is { } relay && m_hitAttackTrigger.Add(collider.Object))
                relay.OnHit(hit ??= new() { attacker = player.Object });
    }

    void CheckEnemyBulletHit(MeleeAttackInfo attackInfo)
    {
        attackInfo.attackArea.Overlap(player.Object, EnemyBullets, m_found);
        foreach (var shot in m_found) shot.Object.GetInParents<ICanBeBlocked>()?.Blocked(m_projectileBlockingTier);
    }
}
