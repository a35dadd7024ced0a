namespace Wickward.Game;

/// <summary>Rewards of the ladder, from its lowest step.</summary>
public sealed class FreeRewardConfigObject : ConfigObject
{
    public List<RewardEntry> rewards = [];
}
