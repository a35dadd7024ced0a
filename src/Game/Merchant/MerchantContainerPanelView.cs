using System.Numerics;

namespace Wickward.Game;

/// <summary>One belt: its cases, how many are taken, what that brings besides, and when the belt turns.</summary>
public sealed class MerchantContainerPanelView : Component
{
    const float FillSeconds = 0.3f;

    Period m_period;
    UiText m_milestoneProgressText = null!;
    UiImage m_milestoneSlider = null!;
    Countdown m_milestoneCountDownText = null!;
    /// <summary>Along the bar, at equal distances.</summary>
    SceneObject m_milestones = null!;
    SceneObject m_packs = null!;
    Template m_milestoneCell = null!, m_packCell = null!;
    [Live] readonly List<RewardBox> m_milestoneItemViews = [];
    [Live] readonly List<MerchantPackView> m_packViews = [];

    MerchantBelt Belt => MerchantBridge.GetBelt(m_period);

    /// <summary>Something was taken from here.</summary>
    public event Action? Taken;

    protected override void Awake()
    {
        var (milestones, products) = (Belt.Info.milestones, Belt.Info.products);
        for (var i = 0; i < milestones.Count; i++)
        {
            var (box, milestone) = (Scene.Instantiate(m_milestoneCell, m_milestones).Need<RewardBox>(), i);
            var rect = box.Object.Need<UiRect>();
            rect.Anchor = new((i + 1f) / milestones.Count, 0.5f);
            rect.Anchored = Vector2.Zero;
            box.Object.Find("level/label")!.Need<UiText>().Text = $"{milestones[i].value}";
            box.Wanted = () => ClaimMilestoneReward(milestone);
            m_milestoneItemViews.Add(box);
        }
        for (var i = 0; i < products.Count; i++) m_packViews.Add(Scene.Instantiate(m_packCell, m_packs).Need<MerchantPackView>());
        Calendar.newDayEvent += OnNewDay;
    }

    protected override void OnEnable() => Show(0);

    void OnNewDay()
    {
        if (Object.ActiveInTree) Show(0);
    }

    void Show(float seconds)
    {
        Belt.FollowDay();
        for (var i = 0; i < m_packViews.Count; i++)
        {
            var (view, product) = (m_packViews[i], Belt.Info.products[i]);
            view.Init(product, Belt.IsTaken(product), () => Take(view, product));
        }
        for (var i = 0; i < m_milestoneItemViews.Count; i++)
            m_milestoneItemViews[i].Show(Belt.Info.milestones[i].reward, Belt.IsCollected(i) ? RewardState.Claimed : Belt.CanCollect(i) ? RewardState.Unlock : RewardState.Locked);
        m_milestoneProgressText.Text = Texts.Get("merchant-count", Belt.PurchasedCount);
        m_milestoneCountDownText.Until(Belt.ResetDate);
        Tweens.Kill(m_milestoneSlider);
        m_milestoneSlider.Fill(Belt.Progress, seconds).SetUnscaled();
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
        Show(FillSeconds);
        Taken.Raise(this);
    }
}
