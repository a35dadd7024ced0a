namespace Wickward.Game;

/// <summary>
/// A facade that gathers the doors of all features in one place. Each file leads to one feature and holds no rules. Inside the game call
/// the feature's own bridge.
/// </summary>
public static partial class ModuleBridge
{
    public const int ID_GOLD = ResourceBridge.ID_GOLD, ID_GEM = ResourceBridge.ID_GEM, ID_BATTLE_POINT = ResourceBridge.ID_BATTLE_POINT, ID_SOUL = ResourceBridge.ID_SOUL,
        ID_DOUBLE_GOLD = ResourceBridge.ID_DOUBLE_GOLD, ID_TRIPLE_GOLD = ResourceBridge.ID_TRIPLE_GOLD, ID_REMOVE_ADS = ResourceBridge.ID_REMOVE_ADS,
        ID_CAMPAIGN_STAR = ResourceBridge.ID_CAMPAIGN_STAR, ID_EXP = ResourceBridge.ID_EXP;
    public const int STATUS_EFFECT_PLAYER_CHARGED_ID = StatusEffectBridge.STATUS_EFFECT_PLAYER_CHARGED_ID, STATUS_EFFECT_ENEMY_VULNERABLE_ID = StatusEffectBridge.STATUS_EFFECT_ENEMY_VULNERABLE_ID,
        STATUS_EFFECT_ENEMY_POISON_ID = StatusEffectBridge.STATUS_EFFECT_ENEMY_POISON_ID, STATUS_EFFECT_ENEMY_SPORE_BURST_ID = StatusEffectBridge.STATUS_EFFECT_ENEMY_SPORE_BURST_ID,
        STATUS_EFFECT_ENEMY_MANA_LEECH_ID = StatusEffectBridge.STATUS_EFFECT_ENEMY_MANA_LEECH_ID, STATUS_EFFECT_ENEMY_ARMOR_BREAK_ID = StatusEffectBridge.STATUS_EFFECT_MONSTER_ARMOR_BREAK;
    public const string TRAIT_ANTIQUE = SelectCharacterBridge.TRAIT_ANTIQUE;

    public static int Pause() => TimeScaleArbiter.Pause();
    public static void UnPause(int pauseId) => TimeScaleArbiter.UnPause(pauseId);
    public static int StartSlowMotion(float timescale, float failSafeDuration) => TimeScaleArbiter.StartSlowMotion(timescale, failSafeDuration);
    public static void StopSlowMotion(int slowMotionId) => TimeScaleArbiter.StopSlowMotion(slowMotionId);
    public static void ClearAllTimeScaleRequest() => TimeScaleArbiter.ClearAll();

    public static T? GetRemoteConfig<T>(string key) => RemoteConfig.GetValue<T>(key);
    public static T? GetJsonComplicatedValue<T>(string key) where T : class => RemoteConfig.GetJsonComplicatedValue<T>(key);

    public static int GetBossLevel() => MapBridge.GetBossLevel();
    /// <summary>Number of runs that have ended so far.</summary>
    public static int GetRunIndex() => PanelCompleteBridge.GetShowPanelCompleteCount();
    public static int GetNewGamePlusIndex() => MapBridge.GetCurrentCompleteGameTime();
}
