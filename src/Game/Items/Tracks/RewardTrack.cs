namespace Wickward.Game;

/// <summary>The claimed part of a track of rewards: a free row, and a gilded row that has to be opened. The lamp road and the glass house have such tracks.</summary>
public class RewardTrack
{
    public bool isPremium;
    /// <summary>Index of the last claimed milestone of each row; they are claimed in their order.</summary>
    public int premiumClaimedIndex = -1, freeClaimedIndex = -1;

    /// <summary>Index up to which all rows that are open are claimed.</summary>
    public int ClaimedIndex => isPremium ? Math.Min(premiumClaimedIndex, freeClaimedIndex) : freeClaimedIndex;

    /// <summary>Keeps both within so many milestones, as another version of the game may have had more.</summary>
    public void Fit(int milestones) => (premiumClaimedIndex, freeClaimedIndex) = (Math.Clamp(premiumClaimedIndex, -1, milestones - 1), Math.Clamp(freeClaimedIndex, -1, milestones - 1));

    /// <summary>Pays everything up to the milestone that is reached, and tells whether there was anything. The caller saves at once when it returns true.</summary>
    public bool Claim(IReadOnlyList<RewardTrackMilestone> milestones, int reached)
    {
        reached = Math.Min(reached, milestones.Count - 1);
        if (ClaimedIndex >= reached) return false;
        for (var i = ClaimedIndex + 1; i <= reached; i++)
        {
            if (isPremium && premiumClaimedIndex < i) milestones[i].premiumReward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
            if (freeClaimedIndex < i) milestones[i].freeReward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
        }
        if (isPremium) premiumClaimedIndex = Math.Max(premiumClaimedIndex, reached);
        freeClaimedIndex = Math.Max(freeClaimedIndex, reached);
        return true;
    }
}
