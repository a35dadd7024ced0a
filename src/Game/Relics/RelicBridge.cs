namespace Wickward.Game;

/// <summary>Owned relics and what they do to hits, kills and deaths.</summary>
public static partial class RelicBridge
{
    /// <summary>From here on the long cord makes hits stronger.</summary>
    public static float relicDeathReachRadius => 7;
    public static bool HasRelicByID(string relicID) => false;
    public static bool HasRelic(RelicData relicData) => false;
    public static int GetRelicAmountByID(string relicID) => 0;
    public static bool CollectRelic(RelicData relicData) => Unbuilt.Note("relics", false);
    public static void DismissRelic(string relicID) { }
    public static void ClearAllRelics() { }
    public static void ActivateRelicChooser(bool toActive) { }
    public static List<string> GetCollectedRelicIds() => [];
    public static List<string> GetRelicPool() => [];
    public static float GetDebuffValue(int offset) => 0;
    /// <summary>The next blow kills, whatever it strikes.</summary>
    public static bool IsRelicDeathGambitActive() => false;
    public static void ActiveRelicDeathGambit(bool active) { }
    /// <summary>Its sign stands beside the number of a hit in which it had a hand.</summary>
    public static bool IsShownOnHits(string relicID) => false;
    public static bool IsRelicSoulGuardActive() => false;
    public static void ActiveRelicSoulGuard(bool active) { }
    public static bool IsRelicWraithWardActive() => false;
    public static void RelicWraithWardBlock() { }
    public static void ApplyRelicSaveData() { }
    public static void SaveAllRelicSaveData() { }
    public static void CLeanRelicSaveData() { }
}
