namespace Wickward.Game;

/// <summary>Draws from a pool, more often the further the player has come.</summary>
public sealed class RewardModeScalingPool : RewardModeScaling
{
    public RewardPool pool = new();

    public override List<RewardBridgeInfo> GetReward(int itemId, int baseAmount, int constant) => pool.Draw(itemId, constant + Scale(baseAmount));
}
