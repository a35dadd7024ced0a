namespace Wickward.Game;

/// <summary>
/// A panel about a road of milestones with two rewards each. One row is for everybody, the gilded one for whoever has opened it.
/// One press pays everything that is reached.
/// </summary>
public abstract class RewardTrackView : Component
{
    /// <summary>How far before the last claimed milestone the list begins, so that one sees where one comes from.</summary>
    const float SeenBefore = 0.5f;

    ScrollList m_track = null!;
    Template m_totalReward = null!;
    SceneObject m_totalRewards = null!;
    /// <summary>Beside the gilded row, while it is open and while it is not.</summary>
    SceneObject m_premiumActiveMask = null!, m_premiumInactiveMask = null!;
    /// <summary>There is more on this side.</summary>
    UiImage m_glowRollLeftImage = null!, m_glowRollRightImage = null!;
    Button m_claimAll = null!;
    SceneObject m_claimAllNotification = null!;
    [Live] readonly List<ItemView> m_totals = [];

    protected abstract int Count { get; }
    protected abstract bool IsPremium { get; }
    protected abstract int PremiumClaimedIndex { get; }
    protected abstract int FreeClaimedIndex { get; }
    protected abstract RewardEntry PremiumReward(int index);
    protected abstract RewardEntry FreeReward(int index);
    protected abstract string Label(int index);
    protected abstract TrackProgress Progress(int index);
    /// <summary>Everything that is reached, on all rows that are open.</summary>
    public abstract void ClaimItemsRewardOnClick();

    /// <summary>As long as the track is now, from the next reward on.</summary>
    protected void ShowTrack()
    {
        m_track.Show(Count, ShowMilestone);
        var claimed = IsPremium ? Math.Min(PremiumClaimedIndex, FreeClaimedIndex) : FreeClaimedIndex;
        m_track.StartAt(claimed > 0 ? claimed - SeenBefore : 0);
        ShowTotals();
        ShowState();
    }

    /// <summary>Something was reached, claimed or opened.</summary>
    protected void ShowState()
    {
        m_track.Refresh();
        m_premiumActiveMask.SetActive(IsPremium);
        m_premiumInactiveMask.SetActive(!IsPremium);
        var next = (IsPremium ? Math.Min(PremiumClaimedIndex, FreeClaimedIndex) : FreeClaimedIndex) + 1;
        var canClaim = next < Count && Progress(next) != TrackProgress.Nothing;
        m_claimAll.Interactable = canClaim;
        m_claimAllNotification.SetActive(canClaim);
    }

    void ShowMilestone(SceneObject row, int index)
    {
        var cell = row.Need<RewardTrackCell>();
        var progress = Progress(index);
        cell.Show(index, Label(index), progress);
        cell.Premium.Show(PremiumReward(index), StateOf(index, progress, IsPremium, PremiumClaimedIndex));
        cell.Free.Show(FreeReward(index), StateOf(index, progress, true, FreeClaimedIndex));
    }

    static RewardState StateOf(int index, TrackProgress progress, bool open, int claimed) =>
        !open || progress == TrackProgress.Nothing ? RewardState.Locked : claimed < index ? RewardState.Unlock : RewardState.Claimed;

    /// <summary>All that can be had here, each thing once.</summary>
    void ShowTotals()
    {
        var lines = new List<RewardBridgeInfo>();
        for (var i = 0; i < Count; i++)
        {
            Add(PremiumReward(i).GetDisplayInfo());
            Add(FreeReward(i).GetDisplayInfo());
        }
        while (m_totals.Count < lines.Count) m_totals.Add(Scene.Instantiate(m_totalReward, m_totalRewards).Need<ItemView>());
        for (var i = 0; i < m_totals.Count; i++)
        {
            m_totals[i].Object.SetActive(i < lines.Count);
            if (i < lines.Count) m_totals[i].Init(lines[i].itemId, lines[i].amount, lines[i].rarityId);
        }

        void Add(RewardBridgeInfo line)
        {
            if (lines.Find(known => known.itemId == line.itemId && known.rarityId == line.rarityId) is { } same) same.amount += line.amount;
            else lines.Add(line);
        }
    }

    protected override void LateUpdate()
    {
        var room = m_track.View.Content.ActualSize.X - m_track.View.Object.Need<UiRect>().ActualSize.X;
        var gone = m_track.View.Position * room;
        Light(m_glowRollLeftImage, gone);
        Light(m_glowRollRightImage, room - gone);
    }

    void Light(UiImage glow, float way) => glow.Color = glow.Color.WithAlpha(Math.Clamp(way / m_track.RowSize, 0, 1));
}
