using System.Globalization;

namespace Wickward.ContentBuilder;

/// <summary>A note or chord of a track, in beats. Drums have no keys.</summary>
sealed record Note(double Start, double Length, int?[] Keys, double Level)
{
    public double Length { get; set; } = Length;
}

/// <summary>Reads the written music: bars of words for tunes and chords, signs for drums.</summary>
static class Notation
{
    /// <summary>
    /// Splits text into timed words, separated by spaces, with bars separated by |. Words without ":length" share the rest of their
    /// bar evenly.
    /// </summary>
    public static IEnumerable<(double Start, double Length, string Word, string Marks)> Bars(string text, double beats)
    {
        var bars = text.Split('|');
        for (var b = 0; b < bars.Length; b++)
        {
            var words = bars[b].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(Parse).ToArray();
            var open = words.Count(w => w.Length == null);
            var free = (beats - words.Sum(w => w.Length ?? 0)) / Math.Max(1, open);
            var at = b * beats;
            foreach (var (word, length, marks) in words)
            {
                yield return (at, length ?? free, word, marks);
                at += length ?? free;
            }
            if (words.Length > 0 && (Math.Abs(at - (b + 1) * beats) > 1e-6 || open > 0 && free <= 1e-6))
                throw new SoundException(FormattableString.Invariant($"bar {b + 1} does not fill its {beats} beats, or leaves a word no time: {bars[b].Trim()}"));
        }
    }

    static (string Word, double? Length, string Marks) Parse(string text)
    {
        var word = text.TrimEnd('!', '?', '*');
        var marks = text[word.Length..];
        var colon = word.IndexOf(':');
        if (colon < 0) return (word, null, marks);
        if (!double.TryParse(word.AsSpan(colon + 1), NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var length) || colon == 0)
            throw new SoundException($"'{text}' is no word such as D4:2 or 5:.5!");
        return (word[..colon], length == 0 ? null : length, marks);
    }

    /// <summary>The notes of one track in one section over its chords.</summary>
    public static List<Note> Notes(string text, int centre, IReadOnlyList<(double Start, Chord Chord)> chords, double beats)
    {
        var notes = new List<Note>();
        if (text.All(c => "xXo.| \t".Contains(c)))
        {
            Drums(text, beats, notes);
            return notes;
        }
        foreach (var (at, length, word, marks) in Bars(text, beats))
        {
            if (word == "~") (notes.LastOrDefault() ?? throw new SoundException("~ goes on with the note before, but there is none")).Length += length;
            if (word is "-" or "~") continue;
            var chord = chords.Last(c => c.Start <= at + 1e-6).Chord;
            notes.Add(new Note(at, length, Keys(word, chord, centre), 4 * marks.Count(c => c == '!') - 5 * marks.Count(c => c == '?')));
        }
        return notes;
    }

    static void Drums(string text, double beats, List<Note> notes)
    {
        var bars = text.Split('|');
        for (var b = 0; b < bars.Length; b++)
        {
            var steps = bars[b].Where(c => !char.IsWhiteSpace(c)).ToArray();
            for (var i = 0; i < steps.Length; i++)
                if (steps[i] != '.') notes.Add(new Note((b + (double)i / steps.Length) * beats, beats / steps.Length, [null], steps[i] switch { 'X' => 4, 'o' => -7, _ => 0 }));
        }
    }

    static int?[] Keys(string word, Chord chord, int centre)
    {
        // The whole chord, with every note as near to the centre as possible, so that the voices move little.
        if (word == "c") return [.. chord.Intervals.Select(k => (int?)Chord.Near(chord.Root + k, centre)).Order()];
        if (!char.IsAsciiDigit(word[0])) return [.. word.Split('+').Select(k => (int?)Tone.Key(k))];
        // A step of the chord above its bass note.
        var low = Chord.Near(chord.Bass, centre);
        var octaves = 12 * (word.Count(c => c == '\'') - word.Count(c => c == ','));
        if (word[0] == '1') return [low + octaves];
        if (word[0] == '8') return [low + 12 + octaves];
        int[] steps = word[0] switch { '3' => [3, 4, 5], '5' => [7, 6, 8], '7' => [10, 11, 9, 12], _ => throw new SoundException($"'{word}': steps are 1 3 5 7 8") };
        var step = steps.FirstOrDefault(k => k == 12 || chord.Intervals.Contains(k), -1);
        if (step < 0) throw new SoundException($"the chord has no step '{word}'");
        return [low + Chord.Up(chord.Root + step - low) + octaves];
    }
}
