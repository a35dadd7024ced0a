namespace Wickward.Game;

/// <summary>A button to a feature at home: hidden or locked until the feature is unlocked, with a red dot for news. A tap on the lock tells what is missing.</summary>
public sealed class ButtonFeature : Component
{
    string m_featureId = "";
    List<Handler> m_onClick = [];
    UiGroup m_canvasGroup = null!;
    UiImage m_featureIcon = null!;
    UiText m_featureName = null!;
    SceneObject m_lockFrame = null!, m_notification = null!;
    UiLayoutElement m_layoutElement = null!;
    Button m_button = null!, m_lockButton = null!;

    public string featureId => m_featureId;

    protected override void Awake()
    {
        m_button.Clicked += OnClick;
        m_lockButton.Clicked += ShowNotice;
        MainController.closePopupEvent += OnClosePopup;
        MainController.openHomePanelEvent += OnHomeChange;
        SystemController.configLoadedEvt += UpdateUI;
    }

    protected override void Start()
    {
        if (FeatureBride.GetFeatureInfo(m_featureId) is not { } info)
        {
            Log.Error($"{this}: no feature '{m_featureId}'{Spelling.Hint(m_featureId, FeatureBride.GetFeatures().Select(f => f.id))}");
            Object.SetActive(false);
            return;
        }
        m_featureIcon.Sprite = info.icon;
        m_featureName.Text = $"@feature-{m_featureId}";
        UpdateUI();
    }

    void OnHomeChange(HomeUIPanelState state)
    {
        if (state == HomeUIPanelState.Home) UpdateUI();
    }

    void OnClosePopup(PopupData popup)
    {
        if (popup.type == PopupType.FeatureUnlock) UpdateUI();
    }

    public void UpdateUI()
    {
        var open = FeatureBride.HasReachedUnlockCondition(m_featureId);
        var seen = open || FeatureBride.GetFeatureUnlockInfo(m_featureId) is { visibleWhenLocked: true };
        m_canvasGroup.Alpha = seen ? 1 : 0;
        m_canvasGroup.Interactable = m_canvasGroup.BlocksInput = seen;
        m_layoutElement.Ignore = !seen;
        m_notification.SetActive(open);
        // A feature that was not announced yet keeps its lock until the announcement closes.
        m_lockFrame.SetActive(!open || FeatureBride.CanShowUnlockNotification(m_featureId) && !FeatureBride.HasShowedFeatureUnlockNotification(m_featureId));
    }

    public void OnClick()
    {
        // Keys reach the button even below its lock.
        if (m_lockFrame.ActiveSelf)
        {
            ShowNotice();
            return;
        }
        foreach (var handler in m_onClick) handler.Call();
    }

    public void ShowNotice()
    {
        if (FeatureBride.HasReachedUnlockCondition(m_featureId) || FeatureBride.GetFeatureUnlockInfo(m_featureId) is not { } goal) return;
        SoundManager.PlaySound(GameConstant.AUDIO_CLICK_DISABLE);
        Object.Shake(0.3f, 6).SetUnscaled();
        MainController.ShowNotice(NoticeOf(goal));
    }

    /// <summary>Text about what the player can do next to unlock it.</summary>
    static string NoticeOf(FeatureUnlockInfo goal)
    {
        if (goal.unlockAtRun - PanelCompleteBridge.GetShowPanelCompleteCount() is > 0 and var runs) return runs == 1 ? Texts.Get("feature-locked-run") : Texts.Get("feature-locked-runs", runs);
        // Players count worlds from 1. To reach a world, the one before it must be won.
        return goal.unlockAtLevel > 0 ? Texts.Get("feature-locked-stage", goal.unlockAtWorld + 1, goal.unlockAtLevel) : Texts.Get("feature-locked-world", Texts.Get($"home-stage-{goal.unlockAtWorld - 1}"));
    }
}
