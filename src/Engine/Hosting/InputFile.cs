using System.Globalization;

namespace Wickward.Engine;

/// <summary>A recorded play: one line "frame action down|up" each. Played through the same entry points as the keys.</summary>
sealed class InputFile
{
    readonly List<(int Frame, GameAction Action, bool Down)> m_lines = [];
    int m_next;

    public static InputFile Read(string path)
    {
        var file = new InputFile();
        var number = 0;
        foreach (var text in File.ReadLines(path))
        {
            number++;
            var line = text.Trim();
            if (line == "" || line.StartsWith('#')) continue;
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length != 3 || !int.TryParse(words[0], CultureInfo.InvariantCulture, out var frame) || words[2] is not ("down" or "up"))
                throw new FormatException($"{path}:{number}: expected 'frame action down|up', got '{line}'");
            if (!Enum.TryParse<GameAction>(words[1], ignoreCase: true, out var action))
                throw new FormatException($"{path}:{number}: unknown action '{words[1]}'{Spelling.Hint(words[1], Enum.GetNames<GameAction>())}");
            file.m_lines.Add((frame, action, words[2] == "down"));
        }
        file.m_lines.Sort((a, b) => a.Frame.CompareTo(b.Frame));
        return file;
    }

    /// <summary>Presses and lets go what belongs to this frame.</summary>
    public void Play(int frame)
    {
        for (; m_next < m_lines.Count && m_lines[m_next].Frame <= frame; m_next++)
        {
            var (_, action, down) = m_lines[m_next];
            if (down) Input.Press(action);
            else Input.Release(action);
        }
    }
}
