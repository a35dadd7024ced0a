namespace Wickward.Game;

/// <summary>The pause of a run: the world stands still, sound and music can be switched, and the run can be left.</summary>
public sealed class PanelPause : Component
{
    Toggle m_music = null!, m_sound = null!;
    Button m_buttonSkip = null!;
    UiText m_skipText = null!;

    /// <summary>The run is being left, or nobody is looking.</summary>
    [Live] bool m_stop = true;

    protected override void Awake()
    {
        m_music.Changed += static on => SoundManager.MuteMusic(!on, true);
        m_sound.Changed += static on => SoundManager.MuteSound(!on, true);
    }

    protected override void OnEnable()
    {
        m_stop = false;
        MainModel.paused = true;
        m_music.SetWithoutEvent(SoundManager.IsMusicOn());
        m_sound.SetWithoutEvent(SoundManager.IsSoundOn());
        // The dead and those who have arrived are on their way already.
        m_buttonSkip.Interactable = GameModel.m_hp > 0 && !GameModel.m_isPlayerOnComplete && MapBridge.CanSneakPast;
        m_skipText.Text = MapBridge.HasSneaked ? "@pause-skipped" : "@pause-skip";
    }

    protected override void OnDisable()
    {
        m_stop = true;
        MainModel.paused = false;
    }

    public void CloseOnclick() => MainController.ClosePopup(PopupType.Pause);

    /// <summary>A sponsor opens the way to the next floor.</summary>
    public void SkipLevelOnclick() => AdsManager.ShowVideoReward(AdsRewardPlacement.INGAME_SKIP_LEVEL, () =>
    {
        if (m_stop) return;
        m_stop = true;
        MainController.ClosePopup(PopupType.Pause);
        MapBridge.SneakPast();
    });

    public void HomeOnclick() => MainController.OpenPopup(new PopupData(PopupType.Confirm, true, true,
        new BridgePopupConfirmInfo(Texts.Get("leave-title"), Texts.Get("leave-text"), Texts.Get("pause-leave"), Texts.Get("quit-no"), Leave, null)));

    void Leave()
    {
        if (m_stop) return;
        m_stop = true;
        PanelCompleteBridge.UpdateLevelIndexPlayerDied(MapBridge.reachedLevelIndex);
        RunEnd.GoHome(new(MapCompleteGameType.Exit)
        {
            interPlacement = AdsInterstitialPlacement.BACK_HOME,
            fullScreenCallback = static () => MainController.ClosePopup(PopupType.Pause),
        });
    }
}
