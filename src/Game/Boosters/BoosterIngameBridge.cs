namespace Wickward.Game;

/// <summary>Helpers whom the hero meets on his way: what they give holds until the run is over.</summary>
public static class BoosterIngameBridge
{
    /// <summary>Ids of what a booster gives.</summary>
    public const int BOOSTER_INGAME_REWARD_TYPE_ID_MAGNET = 1, BOOSTER_INGAME_REWARD_TYPE_ID_BONUS_STATS = 2, BOOSTER_INGAME_REWARD_TYPE_ID_COIN_BY_IDLE_REWARD = 3,
        BOOSTER_INGAME_REWARD_TYPE_ID_SPAWN_OBJECT = 4, BOOSTER_INGAME_REWARD_TYPE_ID_COIN_SCALING = 5;

    public static void Init(BoosterIngameConfigObject config)
    {
        BoosterIngameModel.Init(config);
        SceneNames.AddPopup(PopupType.BoosterIngame, static () => BoosterIngameModel.config.boosterIngameInfos[0], inRun: true);
    }
    /// <summary>Factor of all gold in this run.</summary>
    public static float GetCurrentCoinScaling() => BoosterIngameModel.currentCoinScaling;
    /// <summary>Keeps for the run what was taken on a floor that is over.</summary>
    public static void ApplyBoosterUsedData() => BoosterIngameModel.ApplyBoosterUsedData();
    /// <summary>Forgets all boosters, for a new run.</summary>
    public static void CleanBoosterUsedData() => BoosterIngameModel.CleanBoosterUsedData();
}
