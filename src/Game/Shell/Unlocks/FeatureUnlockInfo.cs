namespace Wickward.Game;

/// <summary>Conditions that unlock a feature.</summary>
public sealed class FeatureUnlockInfo
{
    public string featureId = "";
    /// <summary>Announces the unlock in a popup.</summary>
    public bool showPopupFeatureUnlocked;
    /// <summary>Shows the button with a lock from the start; otherwise it is hidden and takes no room.</summary>
    public bool visibleWhenLocked;
    public int unlockAtWorld, unlockAtLevel, unlockAtRun;
}
