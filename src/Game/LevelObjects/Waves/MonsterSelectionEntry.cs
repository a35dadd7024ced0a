namespace Wickward.Game;

public sealed class MonsterSelectionEntry
{
    /// <summary>Template of the monster.</summary>
    public string monsterRef = "";
    public int weight = 1;
}
