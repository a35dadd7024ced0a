namespace Wickward.Game;

/// <summary>Signals for what happens to relics. Those of flags come before the flag changes.</summary>
public static class RelicController
{
    public static Signal updateFreeSlotEvent = new();
    public static Signal<RelicData> collectRelicEvent = new();
    public static Signal<RelicData> dismissRelicEvent = new();
    public static Signal<bool> activateRelicChooserEvent = new();
    /// <summary>The curse of a relic is lifted.</summary>
    public static Signal<RelicData> purifyRelicEvent = new();
    public static Signal<bool> activeRelicDeathGambitEvent = new();
    public static Signal<bool> activeRelicSoulGuardEvent = new();
    public static Signal<bool> activeRelicWraithWardEvent = new();
    public static Signal relicWraithWardOnBlock = new();
}
