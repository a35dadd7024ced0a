namespace Wickward.Engine;

/// <summary>What the game tells the engine's host: its title, how it starts, and how scenes are opened by name.</summary>
public interface IGame
{
    string Title { get; }
    /// <summary>Layers, sounds, fonts and the first scene (<see cref="StartOptions.Scene"/>): everything before the first frame. Called with and without a window.</summary>
    void Start(StartOptions options);
}
