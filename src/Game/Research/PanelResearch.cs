namespace Wickward.Game;

/// <summary>The observatory: what leads to what, from left to right. A node opens its popup.</summary>
public sealed class PanelResearch : Component
{
    static readonly Color Hidden = new(0.36f, 0.38f, 0.56f, 0.72f);

    ScrollList m_list = null!;

    protected override void Awake()
    {
        ResearchBridge.updateNodeLevelProgressEvent += m_list.Refresh;
        ResourceController.updateResourceEvent += _ => m_list.Refresh();
    }

    protected override void OnEnable()
    {
        m_list.Show(ResearchModel.config.researchDatas.Count(static node => node.IsMain), ShowColumn);
        m_list.ScrollTo(Newest - 1, 0);
        if (ResearchBridge.isHasTutorial) UnlockTutorialBridge.ShowMask(new($"research_{Newest}", m_list.Find(Newest - 1)!.Find("main")!));
    }

    /// <summary>What can be found out next stands in the middle, and keys begin there.</summary>
    int Newest => Math.Min(ResearchModel.GetHighestMainNodeUnlocked(), m_list.Count);

    void ShowColumn(SceneObject column, int index)
    {
        var order = index + 1;
        var main = ResearchModel.config.Find(order, 0)!;
        var next = ResearchModel.config.Find(order + 1, 0);
        Line(column, "way-in", "way", index > 0 ? main : null);
        Line(column, "way-out", "way", next);
        Line(column, "stem-up", "stem", ResearchModel.config.Find(order, 1));
        Line(column, "stem-down", "stem", ResearchModel.config.Find(order, -1));
        ShowNode(column.Find("main")!, main);
        ShowNode(column.Find("up")!, ResearchModel.config.Find(order, 1));
        ShowNode(column.Find("down")!, ResearchModel.config.Find(order, -1));
        var name = column.Find("name")!.Need<UiText>();
        name.Text = Texts.Get(main.name);
        name.Color = ResearchBridge.GetState(main) == ResearchState.Locked ? Hidden : Color.White;
    }

    static void Line(SceneObject column, string part, string kind, ResearchData? to)
    {
        var line = column.Find(part)!;
        line.SetActive(to != null);
        if (to == null) return;
        var state = ResearchBridge.GetState(to) switch { ResearchState.Locked => "locked", ResearchState.MaxLevel => "done", _ => "ready" };
        line.Need<UiImage>().Sprite = Pictures.Get($"tree/{kind}_{state}");
    }

    void ShowNode(SceneObject view, ResearchData? node)
    {
        view.SetActive(node != null);
        if (node == null) return;
        var (state, level) = (ResearchBridge.GetState(node), ResearchModel.GetLevel(node));
        view.Find("frame")!.Need<UiImage>().Sprite = FrameOf(node);
        var icon = view.Find("icon")!.Need<UiImage>();
        icon.Sprite = Pictures.Get(node.iconSmall);
        icon.Color = state == ResearchState.Locked ? Hidden : Color.White;
        view.Find("lock")!.SetActive(state == ResearchState.Locked && node.IsMain);
        view.Find("arrow")!.SetActive(state == ResearchState.Upgradeable);
        view.Find("level")!.SetActive(level > 0 && node.maxLevel > 1);
        view.Find("level/label")!.Need<UiText>().Text = $"{level}/{node.maxLevel}";
        var button = view.Need<Button>();
        button.FocusFirst = node.IsMain && node.mainOrder == Newest;
        button.ClearClicked();
        button.Clicked += () => Open(node);
    }

    /// <summary>The frame tells what can be done.</summary>
    public static SpriteFrame FrameOf(ResearchData node) => Pictures.Get($"tree/{(node.IsMain ? "main" : "sub")}_" + ResearchBridge.GetState(node) switch
    {
        ResearchState.Locked => "locked",
        ResearchState.NotUpgradeable => "open",
        ResearchState.Upgradeable => "ready",
        _ => "done",
    });

    static void Open(ResearchData node)
    {
        ResearchModel.shown = node;
        ModuleBridge.OpenResearchUpgradePopup();
    }

    public void BackOnClick() => ModulePanelUtils.ClosePanelWithFullMaskType(ModuleBridge.OpenHomePanel);
}
