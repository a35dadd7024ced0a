using System.Collections;

namespace Wickward.Game;

/// <summary>Who is struck while a blow is out, and what that does to him, to the hero and to the picture.</summary>
public abstract partial class WeaponBaseView
{
    /// <summary>What only answers to blows does so once for each time that the hero begins to fight, or that a weapon forgets them.</summary>
    [Live] protected readonly HashSet<SceneObject> m_hitAttackTrigger = [];
    [Live] readonly List<Collider> m_found = [];
    [Live] long m_toldBlow;

    protected virtual void OnAttack(MeleeAttackInfo attackInfo)
    {
        if (IsActiveAndEnabled) StartRoutine(IHit(attackInfo, GetWeaponStatusEffectInfo(attackInfo)));
    }

    /// <summary>From the moment in which the clip strikes to the one in which it is over; without such an end, to the end of the clip.</summary>
    protected float GetMeleeAttackTime(string clip)
    {
        var (attack, end) = (skeleton.EventTime(clip, "attack"), skeleton.EventTime(clip, "end_attack"));
        return attack < 0 ? 0 : (end > attack ? end : skeleton.Duration(clip)) - attack;
    }

    /// <summary>One target for each step, so that a blow through a crowd is seen to go through it.</summary>
    IEnumerator IHit(MeleeAttackInfo attackInfo, WeaponStatusEffectInfo statusEffectInfo)
    {
        var struck = new HashSet<SceneObject>();
        var touch = new DamageDealerInfo { attacker = player.Object };
        var left = attackInfo.timeCheckingDamage > 0 ? attackInfo.timeCheckingDamage : GetMeleeAttackTime(m_blow!.Clip);
        CameraEffect(attackInfo.isHeavyAttack);
        for (; m_isFighting && m_canHit && left > Time.Step / 2; left -= Time.Step)
        {
            attackInfo.attackArea.Overlap(player.Object, AttackHitbox.Enemies, m_found);
            OnHit(m_found, attackInfo, statusEffectInfo, struck);
            attackInfo.attackArea.Trip(player.Object, touch, m_hitAttackTrigger);
            attackInfo.attackArea.Block(player.Object, m_moves.blockingTier);
            yield return Wait.NextStep;
        }
    }

    /// <summary>What flies has luck of its own, whatever the hand does meanwhile.</summary>
    public STObjectInteractive? OnHit(List<Collider> results, RangeAttackInfo attackInfo, HashSet<SceneObject> struck)
    {
        var blow = (m_isRandomCrit, m_isSuperCrit);
        RandomizeCrit();
        m_isRandomCrit |= attackInfo.isCertain;
        var target = OnHit(results, attackInfo, attackInfo.statusEffectInfo, struck);
        (m_isRandomCrit, m_isSuperCrit) = blow;
        return target;
    }

    /// <summary>Strikes the first who was not struck yet. Gives him back, or null when nobody is left.</summary>
    STObjectInteractive? OnHit(List<Collider> results, WeaponAttackInfo attackInfo, WeaponStatusEffectInfo statusEffectInfo, HashSet<SceneObject> struck)
    {
        foreach (var collider in results)
        {
            if (Struck.Owner(collider) is not { isDead: false } target || !struck.Add(target.Object)) continue;
            var hit = GetDamageInfo(target, attackInfo, statusEffectInfo);
            target.OnHit(hit);
            if (Struck.IsKillable(target)) Reward(attackInfo, hit, target);
            if (struck.Count == 1) Feel(hit, target, attackInfo);
            StatusEffectBridge.RemovePlayerStatusByInteractType(StatusEffectBridge.STATUS_EFFECT_PLAYER_INTERACT_ON_FIRST_STRIKE_ID);
            if (struck.Count == 1) Tell(attackInfo.blow);
            return target;
        }
        return null;
    }

    /// <summary>A blow counts once, however many it meets and whatever flies on from it.</summary>
    void Tell(long blow)
    {
        if (blow != 0 && blow <= m_toldBlow) return;
        m_toldBlow = Math.Max(blow, m_toldBlow);
        GameController.PlayerAttack();
    }

    void Reward(WeaponAttackInfo attackInfo, DamageDealerInfo hit, STObjectInteractive target)
    {
        if (attackInfo.manaHealPerAttack > 0)
        {
            // Nothing is seen to come to whoever has enough.
            if (GameModel.m_mana < GameModel.m_maxMana) Scene.Instantiate("hero-mana-fx", player.parent, target.Middle).Need<ParticleAttractor>().Target = player.Object;
            GameController.ChangeMana(attackInfo.manaHealPerAttack);
        }
        var life = CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.LifestealRate, 0) * hit.physicalDamage;
        if (life > 0) GameController.UpdateHP(life);
    }
}
