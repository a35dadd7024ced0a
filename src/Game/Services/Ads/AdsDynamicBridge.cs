namespace Wickward.Game;

/// <summary>Offers of sponsors that stand in the floors.</summary>
public static partial class AdsDynamicBridge
{
    public static void CleanWeightData() { }
}
