namespace Wickward.Game;

/// <summary>Where the game begins: the host calls it with and without a window.</summary>
public sealed class WickwardGame : IGame
{
    public string Title => "Wickward";

    public void Start(StartOptions options) { }
}
