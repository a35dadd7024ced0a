namespace Wickward.Game;

/// <summary>Shows pages outside the game.</summary>
public interface IBrowserService
{
    void Open(Uri page);
}
