namespace Wickward.Game;

/// <summary>What a level costs of one resource.</summary>
public sealed class ResearchCostInfo
{
    public int costTypeId, costBase;
    /// <summary>How much dearer each level is than the one before; 0 when all cost the same.</summary>
    public float costMultiplier;

    public int CalculateCostValue(int targetNodeLevel) =>
        costMultiplier > 0 ? (int)Math.Min(costBase * Math.Pow(costMultiplier, targetNodeLevel - 1), int.MaxValue) : costBase;

    public bool CheckCostRequirement(int targetNodeLevel) => ResourceBridge.GetResource(costTypeId) >= CalculateCostValue(targetNodeLevel);
    public void Pay(int targetNodeLevel) => ResourceBridge.UsingResource(costTypeId, CalculateCostValue(targetNodeLevel));
}
