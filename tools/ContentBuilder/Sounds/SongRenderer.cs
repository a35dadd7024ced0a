using System.Globalization;

namespace Wickward.ContentBuilder;

/// <summary>Renders a piece of music: one stereo recording for each layer, all equally long. What rings past the end is added to the start.</summary>
sealed class SongRenderer
{
    /// <summary>Mean loudness of a whole piece in dB.</summary>
    const double Loudness = -23;

    readonly Song m_song;
    readonly int m_size;
    readonly double m_beat;
    readonly SoundChance m_chance;
    readonly Dictionary<string, double[][]> m_layers = [];

    public SongRenderer(Song song, string name)
    {
        m_song = song;
        m_beat = 60 / song.Tempo;
        m_size = (int)(song.Length * m_beat * Tone.Rate);
        m_chance = new SoundChance(name);
    }

    /// <summary>Renders the left and right side of each layer.</summary>
    public Dictionary<string, short[][]> Render()
    {
        foreach (var (name, notes) in m_song.Played)
            if (notes.Count > 0) Play(name, m_song.Tracks[name], notes);
        foreach (var (_, sides) in m_layers)
        {
            Room.Fill(sides[2], sides[0], sides[1], m_song.Room, loop: true, dark: .45);
            // Music takes much memory, so the dry part is let go at once.
            sides[2] = [];
        }
        var gain = Gain();
        return m_layers.ToDictionary(l => l.Key, l => (short[][])[Tone.Samples(l.Value[0], gain), Tone.Samples(l.Value[1], gain)]);
    }

    /// <summary>Time of a beat in seconds; swing delays the middle of each beat.</summary>
    double Seconds(double beat)
    {
        var whole = Math.Floor(beat + 1e-9);
        var part = beat + 1e-9 - whole;
        return (whole + (part < .5 ? part * (1 + 2 * m_song.Swing) : part + m_song.Swing * (2 - 2 * part))) * m_beat;
    }

    void Play(string name, Song.Track t, List<Note> notes)
    {
        if (!m_layers.TryGetValue(t.Layer, out var sides)) m_layers[t.Layer] = sides = [new double[m_size], new double[m_size], new double[m_size]];
        var known = new Dictionary<(int?, double), double[]>();
        foreach (var note in notes)
        {
            var seconds = Thousandths(Seconds(note.Start + note.Length) - Seconds(note.Start));
            var late = Math.Abs(m_chance.Next()) * t.Loose;
            var accent = note.Start % m_song.Beats < .01 ? 1 : 0;
            for (var k = 0; k < note.Keys.Length; k++)
            {
                var key = note.Keys[k];
                if (!known.TryGetValue((key, seconds), out var sound)) known[(key, seconds)] = sound = Sound(name, t, key, seconds);
                for (var turn = 0; turn <= t.Echo[2]; turn++)
                {
                    var loud = Tone.Decibel(t.Gain + note.Level + accent + m_chance.Next() * t.Uneven + t.Echo[1] * turn);
                    var start = (int)((Seconds(note.Start + t.Echo[0] * turn) + late + k * t.Strum) * Tone.Rate) % m_size;
                    Mix(sides, sound, start, loud * Math.Cos(Math.PI / 4 * (1 + t.Pan)), loud * Math.Sin(Math.PI / 4 * (1 + t.Pan)), loud * t.Room);
                }
            }
        }
    }

    double[] Sound(string name, Song.Track t, int? key, double seconds)
    {
        var mix = new SoundBuffer(0, wraps: false);
        var pitch = key is { } k ? Tone.Hertz(k + t.Shift) : 1;
        foreach (var part in m_song.Instruments[t.Instrument])
            mix.Add(LayerRenderer.Render(part, new SoundChance(name + (key?.ToString(CultureInfo.InvariantCulture) ?? "None")), pitch, seconds), (int)(part.At * Tone.Rate), 1);
        return mix.ToArray();
    }

    static void Mix(double[][] sides, double[] sound, int start, double left, double right, double wet)
    {
        double[] a = sides[0], b = sides[1], c = sides[2];
        var at = start;
        foreach (var v in sound)
        {
            a[at] += left * v;
            b[at] += right * v;
            c[at] += wet * v;
            if (++at == a.Length) at = 0;
        }
    }

    /// <summary>Factor that brings the calm layer to the loudness of all pieces, while all layers together stay below the ceiling.</summary>
    double Gain()
    {
        var power = 0.0;
        foreach (var side in m_layers["calm"].Take(2))
        {
            var sum = 0.0;
            foreach (var v in Filter.Weighted(side)) sum += v * v;
            power += sum;
        }
        var peak = 0.0;
        for (var side = 0; side < 2; side++)
            for (var i = 0; i < m_size; i++)
            {
                var sum = 0.0;
                foreach (var (_, sides) in m_layers) sum += sides[side][i];
                peak = Math.Max(peak, Math.Abs(sum));
            }
        return Math.Min(Tone.Decibel(Loudness + .69) / Math.Sqrt(power / m_size), Tone.Ceiling / peak);
    }

    /// <summary>Rounds to thousandths, halves to even, so that notes of equal length share one sound.</summary>
    static double Thousandths(double x) =>
        (double)Math.Round(decimal.Parse(x.ToString("F27", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture), 3);
}
