namespace Wickward.Game;

/// <summary>What classes can do from the start, and what they learn. Their names, signs and skins are found by their ids.</summary>
public sealed class ClassConfigObject : ConfigObject
{
    public ClassStatsConfigObject statsConfig = new();
    public ClassMasteryConfigObject masteryConfig = new();
}
