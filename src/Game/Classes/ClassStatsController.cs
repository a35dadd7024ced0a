namespace Wickward.Game;

/// <summary>Changes the class and tells who wears it.</summary>
public static class ClassStatsController
{
    public static Signal updateCurrentClassIdEvent = new();

    public static void UpdateCurrentClass(int characterClass)
    {
        // What the old class could goes with it.
        CharacterStatsBridge.RemoveModifierProvider(ClassModel.config.statsConfig, false);
        ClassStatsModel.UpdateCurrentClass(characterClass);
        CharacterStatsBridge.AddModifierProvider(ClassModel.config.statsConfig, false);
        updateCurrentClassIdEvent.Raise();
    }
}
