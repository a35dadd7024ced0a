namespace Wickward.Game;

/// <summary>The popup with a sponsor's card. Watching it until the clock has run earns the reward; it can be closed earlier without one.</summary>
public sealed class PopupSponsor : PopupView<SponsorShowing>
{
    UiImage m_paper = null!, m_picture = null!, m_clock = null!;
    UiText m_firm = null!, m_line = null!, m_smallPrint = null!, m_seconds = null!, m_collectText = null!;
    SceneObject m_clockFace = null!, m_done = null!;
    Button m_close = null!, m_collect = null!;
    UiModal m_modal = null!;

    [Live] float m_left;

    protected override void Awake()
    {
        var card = About.Card;
        m_paper.Color = card.colour;
        m_picture.Sprite = card.picture;
        (m_firm.Text, m_line.Text, m_smallPrint.Text) = (card.Firm, card.Line, card.SmallPrint);
        m_left = About.HasReward ? About.Seconds : 0;
        m_clockFace.SetActive(About.HasReward);
        m_collectText.Text = Texts.Get(About.HasReward ? "sponsor-collect" : "sponsor-on");
        m_close.Clicked += Close;
        m_collect.Clicked += Close;
        Input.Quitting += OnQuitting;
        ShowTime();
    }

    protected override void Start() => About.Shown();

    /// <summary>Reports the end however the popup closes, also with its screen.</summary>
    protected override void OnDestroy() => About.Gone();

    /// <summary>Pays what is earned also to whoever closes the game's window. The notice board has saved its counts by then.</summary>
    void OnQuitting()
    {
        if (!About.HasReward) return;
        About.Gone();
        QuestBridge.SaveData();
    }

    protected override void Update()
    {
        if (m_left <= 0) return;
        m_left -= Time.RealDelta;
        ShowTime();
        if (m_left > 0) return;
        About.Earn();
        SoundManager.PlaySound("ui-reward");
        m_done.PunchScale(new(0.25f), 0.5f, 3).SetUnscaled();
    }

    static void Close() => MainController.ClosePopup(new PopupData(PopupType.Sponsor, true, false));

    void ShowTime()
    {
        var ready = m_left <= 0;
        m_clock.Fill = About.HasReward ? m_left / About.Seconds : 0;
        m_seconds.Text = $"{MathF.Ceiling(Math.Max(m_left, 0))}";
        m_seconds.Object.SetActive(!ready);
        m_done.SetActive(ready);
        m_close.Object.SetActive(!ready);
        m_collect.Object.SetActive(ready);
        m_modal.CloseButton = ready ? m_collect : m_close;
    }
}
