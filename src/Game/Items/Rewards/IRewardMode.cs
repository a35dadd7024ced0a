namespace Wickward.Game;

/// <summary>Works out what a reward comes to: more for those who have come far, or something drawn from many.</summary>
public interface IRewardMode
{
    List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant);
}
