namespace Wickward.Game;

/// <summary>Controls that a walk-through introduces before they can be used.</summary>
public static partial class UnlockTutorialBridge
{
    public static bool IsFeatureUnlocked(string featureName) => Unbuilt.Note("introductions of controls", true);
    public static bool IsShowing() => false;
    /// <summary>A button was pressed that a walk-through may be pointing at.</summary>
    public static void OnClickTarget() { }
}
