namespace Wickward.Game;

/// <summary>Counts arrows for bows that make every few of them certain. The count goes on from floor to floor, and in a continued run.</summary>
public static class WeaponBowController
{
    /// <summary>Value before any arrow was counted.</summary>
    public const int None = -1;

    public static int RemainingHitToCritical { get; private set; } = None;

    public static void UpdateRemainingHitToCritical(int hits) => RemainingHitToCritical = hits;
    public static void CleanRemainingHitToCritical() => RemainingHitToCritical = None;
}
