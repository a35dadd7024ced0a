namespace Wickward.Game;

/// <summary>Offers of sponsors that float at the start of a floor: health, gold or a spare life for a film.</summary>
public static class AdsDynamicBridge
{
    public static void Init() => AdsDynamicModel.Load();

    /// <summary>Forgets which offers were shown and taken, for a new run.</summary>
    public static void CleanWeightData() => AdsDynamicModel.Clean();
}
