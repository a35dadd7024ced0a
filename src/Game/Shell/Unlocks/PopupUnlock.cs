namespace Wickward.Game;

/// <summary>Base of popups that announce something new: a ribbon unrolls, then the popup can be closed.</summary>
public abstract class PopupUnlock<TAbout> : PopupView<TAbout>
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

    /// <summary>Picture and name of the new thing; null when it was announced meanwhile, which closes the popup.</summary>
    protected abstract (SpriteFrame? icon, string name)? Tell();
    protected abstract void Confirm();
    protected abstract void Close();

    protected override void Awake() => m_confirmButton.Clicked += Hide;

    protected override void OnEnable()
    {
        SoundManager.PlaySound(m_popupSound);
        m_isHiding = false;
        if (Tell() is not { } shown)
        {
            Close();
            return;
        }
        (m_featureIcon.Sprite, m_featureName.Text) = shown;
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
        Confirm();
        m_sequence?.AsTween.Complete();
        m_canvasGroup.Alpha = 1;
        m_sequence = Tweens.Sequence().Append(m_panelTransform.Scale(0, Seconds).SetEase(Ease.InBack)).Call(Close);
        m_sequence.AsTween.SetUnscaled();
    }
}
