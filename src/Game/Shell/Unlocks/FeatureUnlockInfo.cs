namespace Wickward.Game;

/// <summary>What a player has to reach before a feature opens. Values from afar replace a whole row.</summary>
public sealed class FeatureUnlockInfo
{
    public string featureId = "";
    /// <summary>Tells of it once, in a popup.</summary>
    public bool showPopupFeatureUnlocked;
    /// <summary>Its button is seen from the start, with a lock; else it takes no room.</summary>
    public bool visibleWhenLocked;
    public int unlockAtWorld, unlockAtLevel, unlockAtRun;
}
