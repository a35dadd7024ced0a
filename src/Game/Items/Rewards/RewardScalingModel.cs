namespace Wickward.Game;

/// <summary>By how much a reward is multiplied at each stage; beyond the table it grows by equal steps.</summary>
public sealed class RewardScalingModel
{
    public int id;
    /// <summary>By stage, from the first on.</summary>
    public List<float> m_scalingModel = [];
    /// <summary>Each so many further stages add this much.</summary>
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
