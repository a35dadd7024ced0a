namespace Wickward.Game;

/// <summary>Opens web pages outside the game.</summary>
public interface IBrowserService
{
    void Open(Uri page);
}
