namespace Wickward.Game;

/// <summary>Stats and mastery of all classes. Names, signs and skins are found by the ids of the classes.</summary>
public sealed class ClassConfigObject : ConfigObject
{
    public ClassStatsConfigObject statsConfig = new();
    public ClassMasteryConfigObject masteryConfig = new();
}
