namespace Wickward.Game;

/// <summary>How rewards grow with whoever earns them.</summary>
public sealed class RewardConfigObject : ConfigObject
{
    public List<RewardScalingModel> m_scalingModels = [];
}
