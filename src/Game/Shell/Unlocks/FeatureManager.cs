namespace Wickward.Game;

/// <summary>Finds newly unlocked features whenever the player comes home, and opens their popups one after the other. Also counts the time that is played.</summary>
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

    /// <summary>Does nothing while the end of a run is still to be shown; this is called again after it.</summary>
    void OnHomeChange(HomeUIPanelState state)
    {
        if (state != HomeUIPanelState.Home || PanelHomeModel.IsHasUIShowWhenBackToHome()) return;
        // Rewards of the stage, and of a season that has ended, come before the announcements.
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
