namespace Wickward.Engine;

/// <summary>Writes the player's input to a file that <see cref="InputFile"/> can play again.</summary>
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
