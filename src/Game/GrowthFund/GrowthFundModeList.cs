namespace Wickward.Game;

/// <summary>
/// The difficulty that the glass house shows, and a list of all that slides out below it. The list stays open until the header is pressed
/// again, or until the focus of keys leaves it, which would be hidden on the pots below.
/// </summary>
public sealed class GrowthFundModeList : Component
{
    /// <summary>Canvas units per second.</summary>
    const float SlideSpeed = 1000;

    Button m_header = null!;
    UiImage m_dropboxIcon = null!;
    UiText m_dropboxLabelText = null!;
    SceneObject m_dropboxArrowIcon = null!;
    /// <summary>Cuts off what is still behind the header while the list slides.</summary>
    SceneObject m_window = null!;
    UiRect m_dropboxSlideRect = null!;
    Template m_dropboxItemExample = null!;
    SceneObject m_dropboxContentLayout = null!;
    [Live] readonly List<GrowthFundDropboxItem> m_dropboxItems = [];

    public bool IsOpen { get; private set; }

    protected override void Awake()
    {
        m_header.Clicked += Toggle;
        foreach (var mode in GrowthFundBridge.GetConfig().modeInfos)
        {
            if (MapBridge.GetDifficultyInfo(mode.difficultId) is not { isDisable: false }) continue;
            var item = Scene.Instantiate(m_dropboxItemExample, m_dropboxContentLayout).Need<GrowthFundDropboxItem>();
            item.Init(mode.difficultId);
            m_dropboxItems.Add(item);
        }
    }

    protected override void Update()
    {
        if (IsOpen && Ui.ShowsKeys && Ui.Focused is { } focused && focused != m_header && !m_dropboxItems.Exists(static item => item.IsFocused)) Toggle();
    }

    public void Show()
    {
        var mode = GrowthFundBridge.GetCurrentModeId();
        m_dropboxLabelText.Text = MapBridge.GetModeName(mode);
        m_dropboxIcon.Sprite = MapBridge.GetDifficultyInfo(mode)?.smallIcon;
        foreach (var item in m_dropboxItems) item.Show(item.modeId == mode);
    }

    /// <summary>Closes the list without a motion.</summary>
    public void Close()
    {
        IsOpen = false;
        Tweens.Kill(m_dropboxSlideRect);
        m_dropboxSlideRect.Anchored = Hidden;
        m_window.SetActive(false);
        TurnArrow();
    }

    Vector2 Hidden => new(0, m_dropboxSlideRect.Size.Y);

    void Toggle()
    {
        IsOpen = !IsOpen;
        m_window.SetActive(true);
        Tweens.Kill(m_dropboxSlideRect);
        var to = IsOpen ? Vector2.Zero : Hidden;
        var slide = m_dropboxSlideRect.MoveAnchored(to, MathF.Abs(to.Y - m_dropboxSlideRect.Anchored.Y) / SlideSpeed).SetEase(Ease.OutBack).SetUnscaled();
        if (!IsOpen) slide.OnComplete(Close);
        else if (Ui.ShowsKeys) m_dropboxItems.Find(static item => item.IsSelected)?.Focus();
        TurnArrow();
    }

    void TurnArrow() => m_dropboxArrowIcon.LocalRotation = IsOpen ? 90 : -90;
}
