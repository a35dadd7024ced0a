namespace Wickward.Game;

/// <summary>One kind of floor by its number, and the word that stands for it in the names of floors.</summary>
public sealed class MapLevelTypeBase
{
    public int id;
    public string name = "";
}
