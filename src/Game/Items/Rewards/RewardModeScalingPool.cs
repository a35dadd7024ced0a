namespace Wickward.Game;

/// <summary>The further somebody has come, the more often is drawn.</summary>
public sealed class RewardModeScalingPool : RewardModeScaling
{
    public RewardPool pool = new();

    public override List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant) => pool.Draw(itemId, constant + Scale(baseAmount));
}
