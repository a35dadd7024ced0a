namespace Wickward.Game;

/// <summary>All offers.</summary>
public sealed class AdsDynamicJsonData
{
    public List<AdsDynamicJsonInfo>? ads;
    /// <summary>The draw goes up to here: what the weights of the offers leave free is the chance that none comes.</summary>
    public int totalWeight;
}
