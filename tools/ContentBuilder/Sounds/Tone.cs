namespace Wickward.ContentBuilder;

/// <summary>Constants and conversions for all renderers: rates, decibels, notes and their frequencies.</summary>
static class Tone
{
    public const int Rate = 44100;
    /// <summary>Samples after which pitch, filters and vibrato change.</summary>
    public const int Block = 32;
    /// <summary>Greatest value of a sample: -1.2 dB of full scale.</summary>
    public const double Ceiling = .87;

    public static double Decibel(double x) => Math.Pow(10, x / 20);

    public static double Hertz(double key) => 440.0 * Math.Pow(2, (key - 69) / 12);

    /// <summary>Number of a note such as D4, C#4 or Bb3; C4 = 60.</summary>
    public static int Key(string note)
    {
        var step = note.Length < 2 ? -1 : "C D EF G A B".IndexOf(note[0]);
        var rest = note.AsSpan(Math.Min(1, note.Length));
        var bent = rest.StartsWith("#") ? 1 : rest.StartsWith("b") ? -1 : 0;
        if (step < 0 || note[0] == ' ' || !int.TryParse(rest[Math.Abs(bent)..], out var octave)) throw new SoundException($"'{note}' is no note such as D4, C#4 or Bb3");
        return step + bent + 12 * octave + 12;
    }

    /// <summary>Limits a sample softly: unchanged up to 0.6, then bent, never above the ceiling.</summary>
    public static double Limit(double v)
    {
        var a = Math.Abs(v);
        return a < .6 ? v : Math.CopySign(.6 + (Ceiling - .6) * Math.Tanh((a - .6) / (Ceiling - .6)), v);
    }

    public static short[] Samples(double[] x, double gain = 1) => Array.ConvertAll(x, v => (short)Math.Round(v * gain * 32767));
}
