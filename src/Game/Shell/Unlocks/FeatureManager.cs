namespace Wickward.Game;

/// <summary>
/// Looks, whenever the player comes home, for features that have just opened, and has them announced one after the other. At home and in
/// runs it tells the features how the time passes.
/// </summary>
public sealed class FeatureManager : Component
{
    [Live] bool m_isPlaying = true;

    protected override void Awake()
    {
        if (RemoteConfig.fetchComplete) OnLoadConfigSuccess();
        SystemController.configLoadedEvt += OnLoadConfigSuccess;
        MainController.preOpenHomePanelEvent += OnHomeChange;
        Input.PauseChanged += OnPause;
        SavedRun.savingEvent += OnSaveRun;
    }

    void OnLoadConfigSuccess() => FeatureBride.Init(RemoteConfig.GetJsonValue<FeatureConfigOverride>("FEATURE_UNLOCK_OVERRIDE"));

    /// <summary>The end of a run is shown first: then this is asked again when the player comes back from there.</summary>
    void OnHomeChange(HomeUIPanelState state)
    {
        if (state != HomeUIPanelState.Home || PanelHomeModel.IsHasUIShowWhenBackToHome()) return;
        // First what the stage has paid, and a season that ended meanwhile: nothing is to be seen behind it.
        BattlePassBridge.FollowSeason();
        RewardBridge.ShowCachedReward();
        foreach (var feature in FeatureBride.GetFeatures())
            if (FeatureController.NeedsAnnouncement(feature.id)) FeatureBride.AddFeatureUnlockNotificationToQueue(feature.id);
        foreach (var featureId in FeatureModel.featureUnlockQueue) MainController.OpenPopup(new PopupData(PopupType.FeatureUnlock, false, false, FeatureBride.GetFeatureInfo(featureId)!));
    }

    protected override void Update()
    {
        if (m_isPlaying) FeatureBride.Update(Time.RealDelta);
    }

    void OnSaveRun() => FeatureBride.SaveData();

    void OnPause(bool paused)
    {
        m_isPlaying = !paused;
        if (paused) FeatureBride.SaveData();
    }
}
