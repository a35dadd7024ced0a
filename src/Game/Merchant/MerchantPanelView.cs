namespace Wickward.Game;

/// <summary>The panel of unclaimed luggage, with its keeper and a tab for each belt.</summary>
public sealed class MerchantPanelView : Component
{
    TabBar m_tabs = null!;
    MerchantContainerPanelView[] m_pages = [];
    UiText m_remark = null!;
    UiSkeleton m_keeper = null!;

    protected override void Awake()
    {
        m_tabs.Turned += tab => m_remark.Text = Texts.Get($"merchant-remark-{tab}");
        foreach (var page in m_pages) page.Taken += OnTaken;
    }

    protected override void OnEnable() => m_tabs.Open(m_tabs.Current);

    void OnTaken()
    {
        m_keeper.Play("used");
        m_keeper.Puppet.Queue("idle", true);
        RewardBridge.ShowCachedReward();
    }

    public void BackOnClick()
    {
        QuestBridge.SaveData();
        ModulePanelUtils.ClosePanelWithFullMaskType(MainController.OpenHomePanel);
    }
}
