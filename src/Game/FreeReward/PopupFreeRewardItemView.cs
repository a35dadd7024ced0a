namespace Wickward.Game;

/// <summary>A step of the ladder: its reward, and the sponsor beside it.</summary>
public sealed class PopupFreeRewardItemView : Component
{
    RewardBox m_reward = null!;
    UiText m_infoText = null!;
    UiImage m_step = null!, m_paper = null!, m_sponsor = null!;
    SceneObject m_light = null!;
    Button m_claim = null!;
    SpriteFrame m_done = null!, m_now = null!, m_ahead = null!;
    Color m_paperDone = Color.White, m_paperAhead = Color.White;
    float m_sponsorDone = 0.75f, m_sponsorAhead = 0.38f;

    /// <summary>Raised by a tap on the button or on the reward, while this step is on offer.</summary>
    public event Action? Wanted;

    protected override void Awake()
    {
        m_claim.Clicked += Want;
        m_reward.Wanted = Want;
    }

    void Want() => Wanted.Raise(this);

    public void Init(RewardEntry reward, RewardState state)
    {
        var (now, ahead) = (state == RewardState.Unlock, state == RewardState.Locked);
        m_reward.Show(reward, state);
        m_infoText.Text = ItemBridge.GetItemInfo(reward.rewardItemId).name;
        m_infoText.Color = Palette.Get(ahead ? "common" : "ash");
        m_step.Sprite = now ? m_now : ahead ? m_ahead : m_done;
        m_light.SetActive(now);
        m_claim.Object.SetActive(now);
        // The paper covers the sponsor's place, which the step on offer needs for the button.
        m_paper.Object.SetActive(!now);
        m_paper.Color = ahead ? m_paperAhead : m_paperDone;
        m_sponsor.Color = Color.White.WithAlpha(ahead ? m_sponsorAhead : m_sponsorDone);
    }
}
