namespace Wickward.Engine;

/// <summary>Writes what the player does, so that it can be played again.</summary>
sealed class InputRecorder : IDisposable
{
    readonly StreamWriter m_file;
    public int Frame { get; set; }

    public InputRecorder(string path)
    {
        m_file = new StreamWriter(path) { AutoFlush = true };
        Input.Wished += OnWished;
    }

    void OnWished(GameAction action, bool down) => m_file.WriteLine($"{Frame} {action.ToString().ToLowerInvariant()} {(down ? "down" : "up")}");

    public void Dispose()
    {
        Input.Wished -= OnWished;
        m_file.Dispose();
    }
}
