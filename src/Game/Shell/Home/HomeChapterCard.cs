namespace Wickward.Game;

/// <summary>The chapter that the next run leads into, with the stages that are done, open and ahead. Until the map exists it is the first one.</summary>
public sealed class HomeChapterCard : Component
{
    UiText m_number = null!;
    SceneObject[] m_stages = [];
    UiImage m_way = null!;

    protected override void Awake()
    {
        Texts.Changed += Show;
        ModuleBridge.RegisterOpenHomePanelEvent(OnHomeChange);
    }

    protected override void Start() => Show();

    void OnHomeChange(HomeUIPanelState state)
    {
        if (state == HomeUIPanelState.Home) Show();
    }

    void Show()
    {
        m_number.Text = Texts.Get("home-chapter", 1);
        var now = Math.Min(ModuleBridge.GetHighestWorldIndexUnlockedInAllCompleteGameTime(), m_stages.Length - 1);
        m_way.Fill = (float)now / (m_stages.Length - 1);
        for (var i = 0; i < m_stages.Length; i++)
        {
            m_stages[i].Find("glow")!.SetActive(i == now);
            m_stages[i].Find("node")!.Need<UiImage>().Sprite = Pictures.Get(i < now ? "home-stage/node_done" : i == now ? "home-stage/node_now" : "home-stage/node_next");
            var number = m_stages[i].Find("number")!.Need<UiText>();
            number.Text = i < now ? "" : $"1-{i + 1}";
            number.Color = Palette.Get(i == now ? "ink" : "common");
            m_stages[i].Find("name")!.Need<UiText>().Color = Palette.Get(i > now ? "common" : "ash");
        }
    }
}
