namespace Wickward.Engine;

/// <summary>Writes what the player does, so that it can be played again.</summary>
sealed class InputRecorder : IDisposable
{
    readonly StreamWriter m_file;
    public int Frame { get; set; }

    public InputRecorder(string path)
    {
        m_file = new StreamWriter(path) { AutoFlush = true };
        Input.Pressed += OnPressed;
        Input.Released += OnReleased;
    }

    void OnPressed(GameAction action) => Write(action, "down");
    void OnReleased(GameAction action) => Write(action, "up");
    void Write(GameAction action, string change) => m_file.WriteLine($"{Frame} {action.ToString().ToLowerInvariant()} {change}");

    public void Dispose()
    {
        Input.Pressed -= OnPressed;
        Input.Released -= OnReleased;
        m_file.Dispose();
    }
}
