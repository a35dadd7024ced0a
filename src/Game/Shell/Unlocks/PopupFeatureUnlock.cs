namespace Wickward.Game;

/// <summary>Announces a feature that has opened: a ribbon unrolls, then it can be closed.</summary>
public sealed class PopupFeatureUnlock : Component
{
    const float Seconds = 0.25f;

    UiGroup m_canvasGroup = null!;
    SceneObject m_panelTransform = null!, m_ribbonTransform = null!;
    Button m_confirmButton = null!;
    UiImage m_featureIcon = null!;
    UiText m_featureName = null!;
    string m_popupSound = "ui-popup";

    Sequence? m_sequence;
    [Live] bool m_isHiding;
    [Live] string m_featureId = "";

    protected override void Awake() => m_confirmButton.Clicked += Hide;

    protected override void OnEnable()
    {
        SoundManager.PlaySound(m_popupSound);
        m_isHiding = false;
        m_featureId = FeatureBride.GetFeatureUnlockNotificationFromQueue();
        if (FeatureBride.GetFeatureInfo(m_featureId) is not { } info)
        {
            ModuleBridge.CloseFeatureUnlockPopup();
            return;
        }
        m_featureIcon.Sprite = info.icon;
        m_featureName.Text = info.name;
        Show();
    }

    protected override void OnDisable() => m_sequence?.AsTween.Kill();

    void Show()
    {
        m_panelTransform.LocalScale = new(1);
        m_ribbonTransform.LocalScale = new(0, 1);
        m_canvasGroup.Alpha = 0;
        m_canvasGroup.Interactable = false;
        m_confirmButton.Object.SetActive(false);
        m_sequence = Tweens.Sequence().Append(m_canvasGroup.Fade(1, Seconds)).Join(m_ribbonTransform.Scale(1, Seconds).SetEase(Ease.OutBack)).Call(OnShown);
        m_sequence.AsTween.SetUnscaled();
    }

    void OnShown()
    {
        m_canvasGroup.Interactable = true;
        m_confirmButton.Object.SetActive(true);
        m_featureIcon.Object.PunchScale(new(0.2f), 0.5f, 3).SetUnscaled();
    }

    public void Hide()
    {
        if (m_isHiding) return;
        m_isHiding = true;
        FeatureBride.MarkShowedFeatureUnlockNotification(m_featureId);
        m_sequence?.AsTween.Complete();
        m_canvasGroup.Alpha = 1;
        m_sequence = Tweens.Sequence().Append(m_panelTransform.Scale(0, Seconds).SetEase(Ease.InBack)).Call(ModuleBridge.CloseFeatureUnlockPopup);
        m_sequence.AsTween.SetUnscaled();
    }
}
