namespace Wickward.Engine;

/// <summary>Writes what the player does, so that it can be played again.</summary>
sealed class InputRecorder : IDisposable
{
    readonly StreamWriter m_file;
    public int Frame { get; set; }

    public InputRecorder(string path)
    {
        m_file = new StreamWriter(path) { AutoFlush = true };
        Input.Heard += OnHeard;
    }

    void OnHeard(InputLine line) => m_file.WriteLine($"{Frame} {line}");

    public void Dispose()
    {
        Input.Heard -= OnHeard;
        m_file.Dispose();
    }
}
