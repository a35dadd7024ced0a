namespace Wickward.Game;

/// <summary>Tables by which rewards grow with the player's progress.</summary>
public sealed class RewardConfigObject : ConfigObject
{
    public List<RewardScalingModel> m_scalingModels = [];
}
