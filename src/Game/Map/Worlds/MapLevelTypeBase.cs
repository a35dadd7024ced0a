namespace Wickward.Game;

/// <summary>A kind of floor with its number, and the word for it in the names of floors.</summary>
public sealed class MapLevelTypeBase
{
    public int id;
    public string name = "";
}
