namespace Wickward.Game;

/// <summary>The one way by which harm reaches the hero.</summary>
public static partial class GameController
{
    const string Received = "player-damage-received";

    /// <summary>Seconds after which the same source hurts again, also somebody who is never safe after a hit.</summary>
    const double SourceRests = 0.4;

    static double s_solesTold = double.NegativeInfinity;

    public static void HitPlayer(DamageDealerInfo damageDealer)
    {
        if (GameModel.m_hp <= 0 || GameModel.immortal || StatusEffectBridge.IsPlayerHasThisStatus(StatusEffectBridge.STATUS_EFFECT_PLAYER_CLOAKED_ID) || GameModel.m_isPlayerOnComplete || IngameIntroduceObjectView.KeepsPeace) return;
        if (damageDealer.isStaticSpike && RelicBridge.HasRelicByID("relic-phantom-aegis"))
        {
            TellSoles(damageDealer.lastPos);
            return;
        }
        if (Time.Now < damageDealer.restsUntil) return;
        damageDealer.restsUntil = Time.Now + SourceRests;
        if (GameModel.canImmunity) UpdatePlayerImmunity(true, true, GameModel.immortalDuration, true);
        if (IsActiveRelicPreventDamage(damageDealer)) return;
        var isBlocked = StatusEffectBridge.IsPlayerHasThisStatus(StatusEffectBridge.STATUS_EFFECT_PLAYER_BLOCK_ID);
        StatusEffectBridge.RemovePlayerStatusByInteractType(StatusEffectBridge.STATUS_EFFECT_PLAYER_INTERACT_ON_HIT_ID);
        if (isBlocked) return;
        var damage = CalculateDamage(damageDealer);
        UpdateHP(-damage, false);
        hitPlayerEvent.Raise(damageDealer);
        TalentBridge.ReduceTalentCooldownGetHit(1);
        // Some commanders tear armour off with every blow.
        if (damageDealer.isNull || damageDealer.attacker!.Get<IArmourTearing>()?.TornArmour is not { } torn) return;
        CharacterStatsBridge.AddGenericModifierProvider(torn.genericModifier, torn.id, true);
        UpdateArmor();
    }

    /// <summary>Whoever stands on spikes is stung in every step: one sign a second is enough.</summary>
    static void TellSoles(Vector2 at)
    {
        if (Time.Now - s_solesTold is >= 0 and < 1) return;
        s_solesTold = Time.Now;
        FloatingTextBridge.CreateFloatingText(new("-0 <sprite name=\"icon-relic-phantom-aegis\">", at, Received));
    }

    /// <summary>Two relics take a hit upon themselves. It still counts as one for everybody who listens.</summary>
    public static bool IsActiveRelicPreventDamage(DamageDealerInfo damageDealer)
    {
        var sign = "";
        if (RelicBridge.IsRelicSoulGuardActive())
        {
            RelicBridge.ActiveRelicSoulGuard(false);
            sign = " <sprite name=\"icon-relic-soul-guard\">";
        }
        else if (RelicBridge.IsRelicWraithWardActive())
        {
            RelicBridge.RelicWraithWardBlock();
            sign = " <sprite name=\"icon-relic-wraith-ward\">";
        }
        else return false;
        SoundManager.PlaySound("relic-block");
        FloatingTextBridge.CreateFloatingText(new($"-0{sign}", damageDealer.lastPos, Received));
        TalentBridge.ReduceTalentCooldownGetHit(1);
        hitPlayerEvent.Raise(new DamageDealerInfo(damageDealer) { physicalDamage = 0, magicalDamage = 0 });
        return true;
    }

    /// <summary>Health that a hit costs: armour takes a share that grows ever more slowly. Both are told.</summary>
    public static int CalculateDamage(DamageDealerInfo info)
    {
        var raw = (int)MathF.Floor(CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.TakenDamage, info.physicalDamage + info.magicalDamage));
        var reduction = (int)MathF.Ceiling(GameModel.m_armor / (GameModel.m_armor + 1 / CharacterStatsBridge.DamageReductionScaling) * raw);
        var damage = Math.Max(raw - reduction, 0);
        var text = TraitBridge.HasTrait("trait-cip") ? "???" : reduction >= 1 ? $"-{damage};-{reduction}" : $"-{damage}";
        FloatingTextBridge.CreateFloatingText(new(text, info.lastPos, Received));
        return damage;
    }
}
