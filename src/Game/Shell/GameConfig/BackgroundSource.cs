namespace Wickward.Game;

/// <summary>Background of the floors of a season.</summary>
public sealed class BackgroundSource
{
    public Season season;
    public Template? background;

    public string SeasonName => season.ToString();
}
