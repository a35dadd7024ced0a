namespace Wickward.Game;

/// <summary>Controls that a walk-through introduces before they can be used.</summary>
public static partial class UnlockTutorialBridge
{
    public static bool IsFeatureUnlocked(string featureName) => Unbuilt.Note("introductions of controls", true);
}
