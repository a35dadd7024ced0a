namespace Wickward.Game;

/// <summary>
/// The file w1-sword.enemy.json of a species: its number for saved games, and the role that gives it its strength. Its ranks are called
/// by the texts w1-sword-1, w1-sword-2 and so on.
/// </summary>
public sealed class EnemySpecies
{
    /// <summary>File with all species in one, as the content build gathers them.</summary>
    public const string File = "enemies.json";
    /// <summary>Roles of species that only a floor itself places.</summary>
    public const string Boss = "boss", Old = "old";

    public int id;
    public string role = "";
}
