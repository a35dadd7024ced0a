namespace Wickward.Game;

/// <summary>How often an offer is made: at first, and what each floor, each showing and each taking adds.</summary>
public sealed class AdsDynamicJsonWeight
{
    public int start, incByRoom, incByShow, incByCollect;

    public int At(int floor, AdsDynamicWeightSaveData seen) => start + floor * incByRoom + seen.showCount * incByShow + seen.collectCount * incByCollect;
}
