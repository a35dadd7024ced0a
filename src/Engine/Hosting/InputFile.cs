using System.Globalization;

namespace Wickward.Engine;

/// <summary>A recorded play: one line "frame action down|up" each, in the order of the frames.</summary>
sealed class InputFile
{
    readonly List<(int Frame, InputLine Line)> m_lines = [];
    int m_next;

    public static InputFile Read(string path)
    {
        var file = new InputFile();
        var number = 0;
        foreach (var text in File.ReadLines(path))
        {
            number++;
            var words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0].StartsWith('#')) continue;
            var error = "expected 'frame action down|up'";
            if (!int.TryParse(words[0], CultureInfo.InvariantCulture, out var frame) || (error = InputLine.Read(words.AsSpan(1), out var line)) != null)
                throw new FormatException($"{path}:{number}: {error} in '{text.Trim()}'");
            if (file.m_lines.Count > 0 && file.m_lines[^1].Frame > frame)
                throw new FormatException($"{path}:{number}: frame {frame} comes after frame {file.m_lines[^1].Frame}");
            file.m_lines.Add((frame, line));
        }
        return file;
    }

    /// <summary>Plays the input of this frame.</summary>
    public void Play(int frame)
    {
        for (; m_next < m_lines.Count && m_lines[m_next].Frame <= frame; m_next++) m_lines[m_next].Line.Play();
    }
}
