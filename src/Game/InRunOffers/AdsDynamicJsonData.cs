namespace Wickward.Game;

/// <summary>The offers that sponsors can make in a run.</summary>
public sealed class AdsDynamicJsonData
{
    public List<AdsDynamicJsonInfo>? ads;
    /// <summary>Upper end of the draw: what the weights of the offers leave free is the chance that none comes.</summary>
    public int totalWeight;
}
