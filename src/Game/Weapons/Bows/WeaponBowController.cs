namespace Wickward.Game;

/// <summary>Some bows make every few arrows certain. The count goes on from floor to floor, and in a continued run.</summary>
public static class WeaponBowController
{
    /// <summary>Nothing is counted yet.</summary>
    public const int None = -1;

    public static int RemainingHitToCritical { get; private set; } = None;

    public static void UpdateRemainingHitToCritical(int hits) => RemainingHitToCritical = hits;
    public static void CleanRemainingHitToCritical() => RemainingHitToCritical = None;
}
