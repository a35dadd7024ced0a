namespace Wickward.Game;

/// <summary>One node: what one can do with it or what the next level adds, what that costs, and the button that finds it out.</summary>
public sealed class PopupResearch : Component
{
    UiText m_title = null!, m_level = null!, m_about = null!, m_change = null!, m_buyText = null!;
    UiImage m_frame = null!, m_icon = null!, m_fill = null!;
    Button m_buy = null!;
    SceneObject[] m_costs = [];

    protected override void Start() => Show();

    void Show()
    {
        var node = ResearchModel.shown ??= ResearchModel.config.researchDatas[0];
        var (state, level) = (ResearchBridge.GetState(node), ResearchModel.GetLevel(node));
        m_title.Text = Texts.Get(node.name);
        m_frame.Sprite = PanelResearch.FrameOf(node);
        m_icon.Sprite = Pictures.Get(node.iconSmall);
        m_level.Object.Parent!.SetActive(node.maxLevel > 1);
        m_level.Text = $"{level}/{node.maxLevel}";
        m_fill.Fill = (float)level / node.maxLevel;
        m_about.Text = Texts.Get($"{node.name}-info");
        var more = level < node.maxLevel;
        m_change.Object.SetActive(node.HasStats || state == ResearchState.Locked);
        m_change.Text = state == ResearchState.Locked ? Texts.Get("research-locked") : more ? $"{node.GainAt(level)}  <sprite name=arrow>  <color=uncommon>{node.GainAt(level + 1)}</color>" : node.GainAt(level);
        var open = state is ResearchState.Upgradeable or ResearchState.NotUpgradeable;
        m_buy.Interactable = open;
        m_buyText.Text = Texts.Get(state == ResearchState.MaxLevel && !more ? "research-done" : "research-buy");
        for (var i = 0; i < m_costs.Length; i++)
        {
            m_costs[i].SetActive(open && i < node.costInfos.Count);
            if (i >= node.costInfos.Count) continue;
            var (id, cost) = (node.costInfos[i].costTypeId, node.costInfos[i].CalculateCostValue(level + 1));
            var has = ModuleBridge.GetResource(id);
            // One alone stands in the middle.
            var place = m_costs[i].Need<UiRect>();
            place.Anchored = place.Anchored with { X = node.costInfos.Count == 1 ? 0 : i == 0 ? -160 : 160 };
            m_costs[i].Find("icon")!.Need<UiImage>().Sprite = Pictures.Get($"item-{id}");
            m_costs[i].Find("label")!.Need<UiText>().Text = $"<color={(has < cost ? "hp" : "uncommon")}>{has.FormatNumber()}/{cost.FormatNumber()}</color>";
        }
    }

    public void UpgradeOnClick()
    {
        var node = ResearchModel.shown!;
        if (ResearchBridge.Upgrade(node))
        {
            SoundManager.PlaySound("ui-upgrade");
            ModuleBridge.ShowNotice(Texts.Get("research-level-up", Texts.Get(node.name)), Pictures.Get(node.iconSmall));
            if (ResearchBridge.GetState(node) == ResearchState.MaxLevel) CloseOnClick();
            else Show();
            return;
        }
        var missing = node.costInfos.Where(cost => !cost.CheckCostRequirement(ResearchModel.GetLevel(node) + 1)).Select(static cost => Texts.Get($"item-{cost.costTypeId}"));
        ModuleBridge.ShowNotice(Texts.Get("research-missing", string.Join(", ", missing)));
    }

    public void CloseOnClick() => ModuleBridge.CloseResearchUpgradePopup();
}
