namespace Wickward.Game;

/// <summary>Tells where the hero has arrived, for as long as it takes to read it.</summary>
public sealed class LevelProgressUI : Component
{
    /// <summary>The mask has to lift first.</summary>
    const float MaskTime = 0.35f;
    const float AppearTime = 0.25f, Rest = 1, SlideTime = 0.5f, Stay = 2.25f, FadeTime = 0.25f;

    SceneObject m_content = null!, m_endPos = null!;
    UiGroup m_canvas = null!;
    UiText m_text = null!, m_number = null!;

    protected override void Awake()
    {
        GameController.levelLoadedEvent += OnShow;
        m_content.SetActive(false);
    }

    public void OnShow()
    {
        m_text.Text = Texts.Get($"home-stage-{ModuleBridge.worldIndex}");
        m_number.Text = Texts.Get("floor-number", ModuleBridge.worldLevelIndex + 1);
        Tweens.Kill(m_content);
        DoEffect();
    }

    void DoEffect()
    {
        m_content.SetActive(true);
        Tweens.Kill(m_canvas);
        m_canvas.Alpha = 1;
        m_canvas.Fade(0, FadeTime).SetDelay(MaskTime + Stay).OnComplete(() => m_content.SetActive(false));
        m_content.LocalScale = Vector2.Zero;
        m_content.LocalPosition = Vector2.Zero;
        m_content.Scale(1, AppearTime).SetDelay(MaskTime).SetEase(Ease.OutBack)
            .OnComplete(() => m_content.MoveLocalY(m_endPos.LocalPosition.Y, SlideTime).SetDelay(Rest));
    }
}
