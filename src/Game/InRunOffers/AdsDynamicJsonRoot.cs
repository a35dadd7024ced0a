namespace Wickward.Game;

/// <summary>The remote value CONFIG_ADS_INGAME.</summary>
public sealed class AdsDynamicJsonRoot
{
    public AdsDynamicJsonData? data;
}
