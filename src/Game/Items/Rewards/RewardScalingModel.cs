namespace Wickward.Game;

/// <summary>A table of factors by which a reward grows at each stage; beyond its end it grows by equal steps.</summary>
public sealed class RewardScalingModel
{
    public int id;
    /// <summary>Factors by stage, from the first on.</summary>
    public List<float> m_scalingModel = [];
    /// <summary>Number of further stages after which the factor below is added once more.</summary>
    public int m_scalingStep;
    public float m_scalingFactor;

    public int GetScaledReward(int baseAmount, int scalingValue)
    {
        var last = m_scalingModel.Count - 1;
        if (scalingValue >= 0 && scalingValue <= last) return (int)MathF.Ceiling(m_scalingModel[scalingValue] * baseAmount);
        var first = last >= 0 ? (int)MathF.Ceiling(m_scalingModel[last] * baseAmount) : 0;
        return first + (int)MathF.Ceiling(m_scalingFactor * (m_scalingStep == 0 ? 0 : (scalingValue - last) / m_scalingStep));
    }
}
