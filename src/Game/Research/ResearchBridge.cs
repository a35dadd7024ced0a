namespace Wickward.Game;

/// <summary>What research has opened. Until it exists the dash and spells count as learnt.</summary>
public static partial class ResearchBridge
{
    public static bool IsFeatureUnlocked(ResearchUnlockFeatureType type) => GetFeatureUnlockedLevel(type) > 0;
    public static int GetFeatureUnlockedLevel(ResearchUnlockFeatureType type) =>
        type is ResearchUnlockFeatureType.UnlockDash or ResearchUnlockFeatureType.UnlockDoubleJump or ResearchUnlockFeatureType.UnlockSpell ? 1 : 0;
    public static void UnlockAllMainNode() => Unbuilt.Note("research");
    public static bool isHasTutorial => false;
    public static void UpdateNotificationState() { }
}
