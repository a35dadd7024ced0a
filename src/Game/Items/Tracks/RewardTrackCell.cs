namespace Wickward.Game;

/// <summary>One milestone of a track: what everybody gets, what the gilded row adds, and between them how far it is.</summary>
public sealed class RewardTrackCell : Component
{
    static readonly Color s_reached = Color.White;

    RewardBox m_premium = null!, m_free = null!;
    UiText m_label = null!;
    /// <summary>Behind every second one.</summary>
    SceneObject m_dark = null!;
    /// <summary>What stands at the milestone, by progress.</summary>
    UiImage m_sign = null!;
    SpriteFrame[] m_looks = [];
    SceneObject? m_light;
    UiImage? m_filler;

    public RewardBox Premium => m_premium;
    public RewardBox Free => m_free;

    public void Show(int index, string label, TrackProgress progress)
    {
        m_label.Text = label;
        m_label.Color = progress == TrackProgress.Nothing ? Palette.Get("common") : s_reached;
        m_dark.SetActive(index % 2 == 0);
        m_sign.Sprite = m_looks[(int)progress];
        m_light?.SetActive(progress != TrackProgress.Nothing);
        m_filler?.Fill = (int)progress * 0.5f;
    }

    /// <summary>It is lit, or grows: here something waits.</summary>
    public void ShowReady(float delay) => Pop(m_sign.Object, delay);

    public void ShowClaimed(float delay)
    {
        if (m_premium.State == RewardState.Claimed) Pop(m_premium.Object, delay);
        if (m_free.State == RewardState.Claimed) Pop(m_free.Object, delay);
    }

    static void Pop(SceneObject part, float delay)
    {
        Tweens.Kill(part, complete: true);
        part.PunchScale(new(0.22f), 0.4f, 2).SetDelay(delay).SetUnscaled();
    }
}
