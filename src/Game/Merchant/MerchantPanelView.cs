using System.Collections;

namespace Wickward.Game;

/// <summary>The hall of unclaimed luggage. Its keeper has nothing against parting with things.</summary>
public sealed class MerchantPanelView : Component
{
    /// <summary>One sees the case open before one sees what was in it.</summary>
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

    /// <summary>It is paid already: whoever leaves before finds it at home.</summary>
    static IEnumerator IShowReward()
    {
        yield return Wait.RealSeconds(ShowAfter);
        RewardBridge.ShowCachedReward();
    }

    public void BackOnClick()
    {
        QuestBridge.SaveData();
        ModulePanelUtils.ClosePanelWithFullMaskType(static () => MainController.OpenHomePanel(HomeUIPanelState.Home));
    }
}
