namespace Wickward.Engine;

/// <summary>What the game tells the engine's host: its title, how it starts, and how scenes are opened by name.</summary>
public interface IGame
{
    string Title { get; }
    /// <summary>Layers, sounds, fonts: everything before the first frame. Called with and without a window.</summary>
    void Start(StartOptions options);
}

/// <summary>Options of the command line.</summary>
public sealed record StartOptions
{
    /// <summary>home, gallery, a layout's name, popup/11, panel/3; null = the ordinary start.</summary>
    public string? Scene { get; init; }
    public long? Seed { get; init; }
    public string? Input { get; init; }
    public string? Record { get; init; }
    public float? After { get; init; }
    public string? Screenshot { get; init; }
    public string? Stats { get; init; }
    public bool Exit { get; init; }
    public bool Headless { get; init; }
    public int? Frames { get; init; }
    public (int Width, int Height)? Size { get; init; }
    /// <summary>Folder of the store; tests and inspections use one of their own.</summary>
    public string? Save { get; init; }
    /// <summary>Every frame lasts exactly 1/60 s.</summary>
    public bool FixedFrames => Input != null || Headless || Record != null;
}

/// <summary>Opens the window (or none) and runs the game until it ends. Returns the exit code.</summary>
public static class GameHost
{
    public static int Run(IGame game, string[] args) => throw new NotImplementedException();
    /// <summary>The same without a window, frame by frame, for tests.</summary>
    public static void StartHeadless(IGame game, StartOptions options) => throw new NotImplementedException();
}
