namespace Wickward.Game;

/// <summary>Price of a node in a resource.</summary>
public sealed class ResearchCostInfo
{
    public int costTypeId, costBase;
    /// <summary>Factor from each level's price to the next; 0 when all cost the same.</summary>
    public float costMultiplier;

    public int CalculateCostValue(int targetNodeLevel) =>
        costMultiplier > 0 ? (int)Math.Min(costBase * Math.Pow(costMultiplier, targetNodeLevel - 1), int.MaxValue) : costBase;

    public bool CheckCostRequirement(int targetNodeLevel) => ResourceBridge.GetResource(costTypeId) >= CalculateCostValue(targetNodeLevel);
    public void Pay(int targetNodeLevel) => ResourceBridge.UsingResource(costTypeId, CalculateCostValue(targetNodeLevel));
}
