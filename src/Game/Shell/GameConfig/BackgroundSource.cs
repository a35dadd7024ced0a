namespace Wickward.Game;

/// <summary>What lies behind the floors of a season.</summary>
public sealed class BackgroundSource
{
    public Season season;
    public Template? background;

    public string SeasonName => season.ToString();
}
