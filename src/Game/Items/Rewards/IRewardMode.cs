namespace Wickward.Game;

/// <summary>Calculates what a reward comes to: more for players who have come far, or something drawn from many.</summary>
public interface IRewardMode
{
    List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant);
}
