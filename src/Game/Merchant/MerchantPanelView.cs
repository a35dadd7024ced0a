using System.Collections;

namespace Wickward.Game;

/// <summary>The panel of unclaimed luggage, with its keeper and a tab for each belt.</summary>
public sealed class MerchantPanelView : Component
{
    /// <summary>Seconds for which the open case is seen before the reward covers it.</summary>
    const float ShowAfter = 0.5f;

    TabBar m_tabs = null!;
    MerchantContainerPanelView[] m_pages = [];
    UiText m_remark = null!;
    UiSkeleton m_keeper = null!;
    [Live] Routine? m_show;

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
        StopRoutine(m_show);
        m_show = StartRoutine(IShowReward());
    }

    /// <summary>Shows a reward that is paid already: whoever leaves before sees it at home.</summary>
    static IEnumerator IShowReward()
    {
        yield return Wait.RealSeconds(ShowAfter);
        RewardBridge.ShowCachedReward();
    }

    public void BackOnClick()
    {
        QuestBridge.SaveData();
        ModulePanelUtils.ClosePanelWithFullMaskType(MainController.OpenHomePanel);
    }
}
