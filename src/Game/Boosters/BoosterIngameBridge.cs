namespace Wickward.Game;

/// <summary>Boosters offered in a run.</summary>
public static partial class BoosterIngameBridge
{
    public static float GetCurrentCoinScaling() => 1;
    public static void ApplyBoosterUsedData() { }
    public static void CleanBoosterUsedData() { }
}
