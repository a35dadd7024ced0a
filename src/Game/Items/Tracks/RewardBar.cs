using System.Numerics;

namespace Wickward.Game;

/// <summary>A bar that fills, with rewards along it at equal distances.</summary>
public sealed class RewardBar : Component
{
    const float FillSeconds = 0.3f;

    UiImage m_fill = null!;
    Template m_milestoneCell = null!;
    [Live] readonly List<RewardBox> m_milestoneItemViews = [];

    public IReadOnlyList<RewardBox> Boxes => m_milestoneItemViews;

    /// <param name="count">Number of rewards; the last one stands at the end.</param>
    /// <param name="wanted">Called with the index of a reward that can be had and was tapped.</param>
    public void Build(int count, Action<int> wanted)
    {
        for (var i = 0; i < count; i++)
        {
            var (box, milestone) = (Scene.Instantiate(m_milestoneCell, Object).Need<RewardBox>(), i);
            var rect = box.Object.Need<UiRect>();
            rect.Anchor = new((i + 1f) / count, 0.5f);
            rect.Anchored = Vector2.Zero;
            box.Wanted = () => wanted(milestone);
            m_milestoneItemViews.Add(box);
        }
    }

    /// <summary>Shows a reward along the bar. One that can be claimed is what keys focus first.</summary>
    public void Show(int milestone, RewardEntry reward, RewardState state)
    {
        m_milestoneItemViews[milestone].Show(reward, state);
        m_milestoneItemViews[milestone].Object.Need<Button>().FocusFirst = state == RewardState.Unlock;
    }

    public void Fill(float share, bool atOnce)
    {
        Tweens.Kill(m_fill);
        m_fill.Fill(share, atOnce ? 0 : FillSeconds).SetUnscaled();
    }
}
