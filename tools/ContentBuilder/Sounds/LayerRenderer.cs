namespace Wickward.ContentBuilder;

/// <summary>Renders one layer: source, body, filters, envelope, level, drive.</summary>
static class LayerRenderer
{
    /// <param name="note">Factor on the pitch.</param>
    /// <param name="held">Length of a played note in seconds.</param>
    /// <param name="loop">Length of the loop that the layer runs through; 0 for single events.</param>
    public static double[] Render(SoundLayer s, SoundChance chance, double note = 1, double held = 0, double loop = 0)
    {
        var (rise, hold, fall) = loop != 0 ? (0, loop + .16, 0) : (s.Rise, s.Hold ?? Math.Max(0, held - s.Rise), s.Fall);
        int na = (int)(rise * Tone.Rate), nh = (int)(hold * Tone.Rate), nf = (int)(fall * Tone.Rate), n = na + nh + nf;
        var frequency = s.Pitch.Along(n, note);
        if (s.Vibrato is { } wobble)
        {
            double rate = wobble[0], deep = wobble[1], late = wobble.Length > 2 ? wobble[2] : 0;
            for (var b = 0; b < frequency.Length; b++)
            {
                var t = (double)(b * Tone.Block) / Tone.Rate;
                frequency[b] *= Math.Pow(2, deep / 12 * Math.Min(1, Math.Max(0, t - late) * 5) * Math.Sin(2 * Math.PI * rate * b * Tone.Block / Tone.Rate));
            }
        }
        var x = Oscillator.Make(s, frequency, n, chance);
        if (s.Body != null) x = Bodies.Strike(x, s.Body, frequency[0], s.Ring ?? .5);
        var follow = note != 1 ? Math.Pow(note / 261.6, s.Follow) : 1;
        if (s.High != null) x = Filter.Sieve(x, FilterKind.High, s.High.Along(n, follow), s.Q);
        if (s.Band != null) x = Filter.Sieve(x, FilterKind.Band, s.Band.Along(n, follow), s.Q);
        if (s.Low != null) x = Filter.Sieve(x, FilterKind.Low, s.Low.Along(n, follow), s.Q);
        if (s.Tremolo is [var beats, var depth])
            for (var i = 0; i < n; i++) x[i] *= 1 - depth * (.5 + .5 * Math.Cos(2 * Math.PI * beats * i / Tone.Rate));
        Shape(x, na, nh, nf);
        if (loop != 0) x = Join(x, (int)(loop * Tone.Rate), s.Source is "white" or "pink" or "brown" or "clicks");
        Level(x, s);
        return x;
    }

    /// <summary>Applies the envelope: rises as sin^2, and falls exponentially to exactly 0.</summary>
    static void Shape(double[] x, int na, int nh, int nf)
    {
        var end = Math.Exp(-5);
        for (var i = 0; i < na; i++)
        {
            var rise = Math.Sin(Math.PI / 2 * i / na);
            x[i] *= rise * rise;
        }
        for (var i = 0; i < nf; i++) x[na + nh + i] *= (Math.Exp(-5.0 * i / nf) - end) / (1 - end);
    }

    /// <summary>Closes a loop by fading the 0.15 s behind its end into its start.</summary>
    static double[] Join(double[] x, int size, bool noise)
    {
        const int over = (int)(.15 * Tone.Rate);
        var power = noise ? .5 : 1;
        for (var i = 0; i < over; i++) x[i] = x[i] * Math.Pow((double)i / over, power) + x[size + i] * Math.Pow(1 - (double)i / over, power);
        return x[..size];
    }

    /// <summary>
    /// Applies "gain" and "drive". Every layer is first brought to the same strength (loudest 10 ms = that of a full sine), so that
    /// gains can be compared.
    /// </summary>
    static void Level(double[] x, SoundLayer s)
    {
        var most = 0.0;
        for (var start = 0; start < x.Length; start += 441)
        {
            var sum = 0.0;
            for (var i = start; i < Math.Min(x.Length, start + 441); i++) sum += x[i] * x[i];
            most = Math.Max(most, sum);
        }
        var top = Math.Sqrt(most / 220.5) + 1e-9;
        var level = Tone.Decibel(s.Gain);
        if (s.Drive != 0)
            for (var i = 0; i < x.Length; i++) x[i] = level * Math.Tanh(x[i] / top * (1 + s.Drive)) / Math.Tanh(1 + s.Drive);
        else
            for (var i = 0; i < x.Length; i++) x[i] *= level / top;
    }
}
