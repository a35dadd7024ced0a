namespace Wickward.Game;

/// <summary>The hero's health and mana: what changes them and who hears of it.</summary>
public static partial class GameController
{
    public static event Action<bool, bool, float>? updatePlayerImmunityEvent;
    public static event Action<DamageDealerInfo>? hitPlayerEvent;
    public static event Action? playerReviveEvent;
    public static event Action? killPlayerEvent;
    public static event Action<float>? updateHPEvent;
    public static event Action<float>? updateManaEvent;
    public static event Action<float>? updateSizeEvent;
    public static event Action<bool>? fullHpEvent;

    /// <summary>The start of a run: everything is full.</summary>
    public static void InitCharacterStats()
    {
        UpdateMaxHP();
        UpdateMaxMana();
        UpdateArmor();
        GameModel.m_hp = GameModel.m_maxHP;
        GameModel.m_mana = GameModel.m_maxMana;
        GameModel.immortalDuration = ModuleBridge.GetBaseStat(BaseCharacterStatType.ImmunityTime);
        GameModel.immortalStartTime = double.NegativeInfinity;
        GameModel.canImmunity = !TraitBridge.HasTrait("trait-algesia");
        GameModel.m_totalLives = ModuleBridge.playerMaxLives;
    }

    public static void UpdateMaxHP()
    {
        GameModel.m_baseMaxHP = ModuleBridge.GetBaseStat(BaseCharacterStatType.Vitality);
        GameModel.m_maxHP = Math.Max(ModuleBridge.GetOutputStat(OutputCharacterStatType.MaxHP, GameModel.m_baseMaxHP), 1);
        GameModel.m_hp = Math.Min(GameModel.m_hp, GameModel.m_maxHP);
    }

    public static void UpdateMaxMana()
    {
        GameModel.m_baseMaxMana = 180;
        GameModel.m_maxMana = ModuleBridge.GetOutputStat(OutputCharacterStatType.MaxMP, GameModel.m_baseMaxMana);
        GameModel.m_mana = Math.Min(GameModel.m_mana, GameModel.m_maxMana);
    }

    public static void UpdateArmor() => GameModel.m_armor = ModuleBridge.GetBaseStat(BaseCharacterStatType.Armor);
    public static void UpdateSize() => Events.Raise(updateSizeEvent, ModuleBridge.GetOutputStat(OutputCharacterStatType.Size, 1));

    public static void UpdateHP(float value, bool ignoreTrait)
    {
        if (value > 0 && !ignoreTrait && TraitBridge.HasTrait("trait-hero-complex")) return;
        GameModel.m_hp = Math.Clamp(GameModel.m_hp + value, 0, GameModel.m_maxHP);
        Events.Raise(updateHPEvent, value);
    }

    public static void UpdateMana(float value)
    {
        GameModel.m_mana = Math.Clamp(GameModel.m_mana + value, 0, GameModel.m_maxMana);
        Events.Raise(updateManaEvent, value);
    }

    public static void UpdateLive(int value) => GameModel.m_totalLives = Math.Clamp(GameModel.m_totalLives + value, 0, ModuleBridge.playerMaxLives);
    public static void UpdateFullHpState(bool isFullHp) => Events.Raise(fullHpEvent, isFullHp);

    public static void UpdatePlayerImmunity(bool active, bool fromHit, float duration, bool isPlayerBlink)
    {
        if (active) GameModel.immortalStartTime = Time.Now;
        if (isPlayerBlink) Events.Raise(updatePlayerImmunityEvent, active, fromHit, duration);
    }

    /// <summary>The one way by which harm reaches the hero.</summary>
    public static void HitPlayer(DamageDealerInfo damageDealer)
    {
        if (GameModel.m_hp <= 0 || GameModel.m_isPlayerOnComplete || GameModel.immortal || ModuleBridge.IsPlayerHasStatusCloaked()) return;
        if (GameModel.canImmunity) UpdatePlayerImmunity(true, true, GameModel.immortalDuration, true);
        var isBlocked = ModuleBridge.IsPlayerHasStatusBlock();
        ModuleBridge.RemovePlayerStatusOnHit();
        if (isBlocked) return;
        UpdateHP(-CalculateDamage(damageDealer), false);
        Events.Raise(hitPlayerEvent, damageDealer);
        TalentBridge.ReduceTalentCooldownGetHit(1);
    }

    /// <summary>Health that a hit costs: armour takes a share that grows ever more slowly.</summary>
    public static int CalculateDamage(DamageDealerInfo info)
    {
        var raw = MathF.Floor(ModuleBridge.GetOutputStat(OutputCharacterStatType.TakenDamage, info.physicalDamage + info.magicalDamage));
        var blocked = MathF.Ceiling(GameModel.m_armor / (GameModel.m_armor + 1 / CharacterStatsBridge.DamageReductionScaling) * raw);
        return (int)Math.Max(raw - blocked, 0);
    }

    public static void KillPlayer()
    {
        UpdateHP(int.MinValue, true);
        Events.Raise(killPlayerEvent);
    }

    public static void Revive(float hpRecoverRatio)
    {
        ActiveInput(true);
        UpdateHP(MathF.Ceiling(GameModel.m_maxHP * hpRecoverRatio), true);
        Events.Raise(playerReviveEvent);
    }

    public static void UpdateIsPlayerOnComplete(bool isComplete) => GameModel.m_isPlayerOnComplete = isComplete;
}
