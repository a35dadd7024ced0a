namespace Wickward.Game;

/// <summary>Changes the class that is played, and raises the event for it.</summary>
public static class ClassStatsController
{
    public static Signal updateCurrentClassIdEvent = new();

    public static void UpdateCurrentClass(int characterClass)
    {
        // The stats of the old class are taken away before the change, as this source always speaks for the current class.
        CharacterStatsBridge.RemoveModifierProvider(ClassModel.config.statsConfig, false);
        ClassStatsModel.UpdateCurrentClass(characterClass);
        CharacterStatsBridge.AddModifierProvider(ClassModel.config.statsConfig, false);
        updateCurrentClassIdEvent.Raise();
    }
}
