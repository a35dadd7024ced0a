namespace Wickward.ContentBuilder;

/// <summary>A chord such as Am7/G: root and bass as steps above C, and its intervals.</summary>
readonly record struct Chord(int Root, int[] Intervals, int Bass)
{
    static readonly Dictionary<string, int[]> s_kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["aug"] = [0, 4, 8],
    };

    public static Chord Read(string text)
    {
        var slash = text.IndexOf('/');
        var head = slash < 0 ? text : text[..slash];
        var root = head.Length > 1 && head[1] is '#' or 'b' ? 2 : 1;
        if (root > head.Length || !s_kinds.TryGetValue(head[root..], out var intervals))
            throw new SoundException($"'{text}' is no chord such as Dm, A7, Bbmaj7 or F/A; kinds are {string.Join(' ', s_kinds.Keys)}");
        return new Chord(Tone.Key(head[..root] + "4") % 12, intervals, Tone.Key((slash < 0 ? head[..root] : text[(slash + 1)..]) + "4") % 12);
    }

    /// <summary>The key nearest to the centre that is this many steps above a C.</summary>
    public static int Near(int step, int centre) => centre - 6 + Up(step - centre + 6);

    /// <summary>Brings a number of steps into one octave, 0 to 11.</summary>
    public static int Up(int steps) => (steps % 12 + 12) % 12;
}
