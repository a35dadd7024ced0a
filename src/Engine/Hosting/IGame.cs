namespace Wickward.Engine;

/// <summary>The game as the engine's host sees it: its title and how it starts.</summary>
public interface IGame
{
    string Title { get; }
    /// <summary>
    /// Prepares everything before the first frame: layers, sounds, fonts and the first scene (<see cref="StartOptions.Scene"/>).
    /// Called with and without a window.
    /// </summary>
    void Start(StartOptions options);
}
