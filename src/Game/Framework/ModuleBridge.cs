namespace Wickward.Game;

/// <summary>
/// The facade through which features reach one another. Each file of this class leads to one feature; the vitals, resources, time
/// and texts of the hero that everybody needs stand here.
/// </summary>
public static partial class ModuleBridge
{
    public const int ID_GOLD = 0, ID_GEM = 1, ID_BATTLE_POINT = 3, ID_SOUL = 5, ID_DOUBLE_GOLD = 9, ID_TRIPLE_GOLD = 10, ID_REMOVE_ADS = 11,
        ID_CAMPAIGN_STAR = 12, ID_EXP = 42;
    public const int STATUS_EFFECT_PLAYER_CHARGED_ID = 0, STATUS_EFFECT_ENEMY_VULNERABLE_ID = 0, STATUS_EFFECT_ENEMY_POISON_ID = 3,
        STATUS_EFFECT_ENEMY_SPORE_BURST_ID = 4, STATUS_EFFECT_ENEMY_MANA_LEECH_ID = 5, STATUS_EFFECT_ENEMY_ARMOR_BREAK_ID = 6;
    public const string TRAIT_ANTIQUE = "trait-antique";

    public static int Pause() => TimeScaleArbiter.Pause();
    public static void UnPause(int pauseId) => TimeScaleArbiter.UnPause(pauseId);
    public static int StartSlowMotion(float timescale, float failSafeDuration) => TimeScaleArbiter.StartSlowMotion(timescale, failSafeDuration);
    public static void StopSlowMotion(int slowMotionId) => TimeScaleArbiter.StopSlowMotion(slowMotionId);
    public static void ClearAllTimeScaleRequest() => TimeScaleArbiter.ClearAll();

    public static T? GetRemoteConfig<T>(string key) => RemoteConfig.GetValue<T>(key);
    public static T? GetJsonComplicatedValue<T>(string key) where T : class => RemoteConfig.GetJsonComplicatedValue<T>(key);

    public static int GetBossLevel() => MapBridge.GetMaxEnemyLevelOnCurrentWorld() + 15;
    /// <summary>Runs that have ended so far.</summary>
    public static int GetRunIndex() => PanelCompleteBridge.GetShowPanelCompleteCount();
    public static int GetNewGamePlusIndex() => MapBridge.GetCurrentCompleteGameTime();
}
