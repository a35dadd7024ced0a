using System.Globalization;
using System.Text;

namespace Wickward.Game;

/// <summary>
/// Writes events of the game into a file on the player's computer, one per line. A full file becomes the old one and a new one begins, so
/// both together stay below twice the limit.
/// </summary>
public sealed class EventLog(string? file, int limit = 500_000) : IAnalyticsService, IDisposable
{
    readonly StringBuilder m_line = new();
    FileStream? m_stream;
    bool m_failed = file == null;

    public void LogEvent(string name, IReadOnlyList<(string name, object value)> parameters)
    {
        if (m_failed) return;
        m_line.Clear().Append(CultureInfo.InvariantCulture, $"{Clock.UtcNow:yyyy-MM-dd HH:mm:ss} {name}");
        foreach (var (key, value) in parameters) m_line.Append(CultureInfo.InvariantCulture, $" {key}={value}");
        m_line.Replace('\n', ' ').Append('\n');
        Write(Encoding.UTF8.GetBytes(m_line.ToString()));
    }

    /// <summary>Writes at once, as the last lines before a crash are the important ones.</summary>
    void Write(byte[] line)
    {
        try
        {
            if (m_stream == null) Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file!))!);
            m_stream ??= new FileStream(file!, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);
            if (m_stream.Length + line.Length > limit)
            {
                m_stream.Dispose();
                File.Move(file!, file + ".old", overwrite: true);
                m_stream = new FileStream(file!, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
            }
            m_stream.Write(line);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            m_failed = true;
            Engine.Log.Warn($"events are not kept: {e.Message}");
        }
    }

    public void Dispose() => m_stream?.Dispose();
}
