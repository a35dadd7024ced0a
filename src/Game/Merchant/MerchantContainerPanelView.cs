namespace Wickward.Game;

/// <summary>A tab of unclaimed luggage: a belt's cases, the thanks for taking them, and when the belt turns.</summary>
public sealed class MerchantContainerPanelView : Component
{
    Period m_period;
    UiText m_milestoneProgressText = null!;
    RewardBar m_milestoneSlider = null!;
    Countdown m_milestoneCountDownText = null!;
    SceneObject m_packs = null!;
    Template m_packCell = null!;
    [Live] readonly List<MerchantPackView> m_packViews = [];

    MerchantBelt Belt => MerchantBridge.GetBelt(m_period);

    /// <summary>Raised after a case or a thanks was taken.</summary>
    public event Action? Taken;

    protected override void Awake()
    {
        var (milestones, products) = (Belt.Info.milestones, Belt.Info.products);
        m_milestoneSlider.Build(milestones.Count, ClaimMilestoneReward);
        for (var i = 0; i < milestones.Count; i++) m_milestoneSlider.Boxes[i].Object.Find("level/label")!.Need<UiText>().Text = $"{milestones[i].value}";
        for (var i = 0; i < products.Count; i++) m_packViews.Add(Scene.Instantiate(m_packCell, m_packs).Need<MerchantPackView>());
        Calendar.newDayEvent += OnNewDay;
    }

    protected override void OnEnable() => Show(atOnce: true);

    void OnNewDay()
    {
        if (Object.ActiveInTree) Show(atOnce: true);
    }

    void Show(bool atOnce)
    {
        Belt.FollowDay();
        for (var i = 0; i < m_packViews.Count; i++)
        {
            var (view, product) = (m_packViews[i], Belt.Info.products[i]);
            view.Init(product, Belt.IsTaken(product), () => Take(view, product));
        }
        for (var i = 0; i < Belt.Info.milestones.Count; i++)
            m_milestoneSlider.Show(i, Belt.Info.milestones[i].reward, Belt.IsCollected(i) ? RewardState.Claimed : Belt.CanCollect(i) ? RewardState.Unlock : RewardState.Locked);
        m_milestoneProgressText.Text = Texts.Get("merchant-count", Belt.PurchasedCount);
        m_milestoneCountDownText.Until(Belt.ResetDate);
        m_milestoneSlider.Fill(Belt.Progress, atOnce);
    }

    void Take(MerchantPackView view, MerchantProductInfo product)
    {
        if (!Belt.Take(product)) return;
        view.Open();
        Thank("ui-merchant-open");
    }

    void ClaimMilestoneReward(int milestone)
    {
        if (Belt.Collect(milestone)) Thank("ui-merchant-stamp");
    }

    void Thank(string sound)
    {
        SoundManager.PlaySound(sound);
        Show(atOnce: false);
        Taken.Raise(this);
    }
}
