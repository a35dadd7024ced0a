namespace Wickward.Game;

/// <summary>The panel of research: main nodes from left to right, and on a second page the upgrade tree. A node opens its popup.</summary>
public sealed class ResearchPanelView : Component
{
    ScrollList m_list = null!;
    UiText m_title = null!;
    /// <summary>Tabs of research and of the tree.</summary>
    TabBar m_tabs = null!;
    [Live] ResearchData m_target = null!;

    protected override void Awake()
    {
        ResearchBridge.updateNodeLevelProgressEvent += m_list.Refresh;
        ResourceController.updateResourceEvent += _ => m_list.Refresh();
        m_tabs.Turned += page => m_title.Text = page == 0 ? "@feature-research" : "@upgrade-tree";
    }

    /// <summary>Opens with the page that was left last, or with research while the first star waits to be spent.</summary>
    protected override void OnEnable()
    {
        ResourceBridge.SetActiveResourceBarItem(new(ResourceBridge.ID_CAMPAIGN_STAR, true, 1, false));
        m_target = ResearchBridge.GetTarget();
        m_list.Show(ResearchModel.config.Mains.Count, ShowColumn);
        var target = ResearchModel.config.Mains.IndexOf(m_target);
        m_list.ScrollTo(target, 0);
        if (ResearchBridge.isHasTutorial)
        {
            m_tabs.Open(0);
            TrackingManager.Log("TUTORIAL", ("feature_name", "research"), ("str_value", m_target.index));
            UnlockTutorialBridge.ShowMask(new($"research_{m_target.mainOrder}", m_list.Find(target)!.Find("main")!));
        }
        ModulePanelUtils.FullScreenPanelPartClose();
    }

    void ShowColumn(SceneObject column, int index)
    {
        var (mains, config) = (ResearchModel.config.Mains, ResearchModel.config);
        var main = mains[index];
        var (above, below) = (config.Find(main.mainOrder, 1), config.Find(main.mainOrder, -1));
        GrowthNodeView.ShowWire(column.Find("way-in")!, "way", index > 0 ? main : null);
        GrowthNodeView.ShowWire(column.Find("way-out")!, "way", index + 1 < mains.Count ? mains[index + 1] : null);
        GrowthNodeView.ShowWire(column.Find("stem-up")!, "stem", above);
        GrowthNodeView.ShowWire(column.Find("stem-down")!, "stem", below);
        column.Find("main")!.Need<GrowthNodeView>().Show(main, static node => MainController.OpenPopup(PopupType.ResearchUpgrade, node), first: main == m_target);
        column.Find("up")!.Need<GrowthNodeView>().Show(above, static node => MainController.OpenPopup(PopupType.ResearchUpgrade, node));
        column.Find("down")!.Need<GrowthNodeView>().Show(below, static node => MainController.OpenPopup(PopupType.ResearchUpgrade, node));
        GrowthNodeView.ShowName(column.Find("name")!.Need<UiText>(), main);
    }

    public void BackOnClick() => ModulePanelUtils.ClosePanelWithFullMaskType(MainController.OpenHomePanel);
}
