/*
 * Shapes sounds with a sweepable filter and measures how loud they seem. Sieve takes one frequency
 * per block of samples, as Bend.Along supplies them, and keeps its state from block to block so
 * that a sweep makes no clicks. Loudness passes the sound through Weighted and then looks for the
 * strongest short stretch.
 */
namespace Wickward.ContentBuilder;

enum FilterKind { Low, High, Band }

/// <summary>Filters of 12 dB per octave, whose frequency may change along the sound.</summary>
static class Filter
{
    public static double[] Sieve(double[] x, FilterKind kind, double[] frequency, double q = .7)
    {
        var result = new double[x.Length];
        double s1 = 0, s2 = 0, k = 1 / q;
        // Weights of the input, the band output and the low output. High is what remains of the
        // input without the other two.
        var (m0, m1, m2) = kind switch { FilterKind.Low => (0.0, 0.0, 1.0), FilterKind.Band => (0, k, 0), _ => (1, -k, -1) };
        for (var start = 0; start < x.Length; start += Tone.Block)
        {
            // The limit keeps the tangent's argument below a quarter turn, where it would run to
            // infinity.
            var g = Math.Tan(Math.PI * Math.Min(frequency[start / Tone.Block], 19000) / Tone.Rate);
            double a1 = 1 / (1 + g * (g + k)), a2 = g * a1, a3 = g * a2;
            for (var i = start; i < Math.Min(x.Length, start + Tone.Block); i++)
            {
                var v = x[i];
                var v3 = v - s2;
                double v1 = a1 * s1 + a2 * v3, v2 = s2 + a2 * s1 + a3 * v3;
                s1 = 2 * v1 - s1;
                s2 = 2 * v2 - s2;
                result[i] = m0 * v + m1 * v1 + m2 * v2;
            }
        }
        return result;
    }

    /// <summary>The sound weighted as the ear hears it (ITU-R BS.1770, for 44.1 kHz).</summary>
    public static double[] Weighted(double[] x)
    {
        // The caller's array stays unchanged. The second pass reads and writes this same array,
        // which works because each sample is read before it is overwritten and the earlier inputs
        // are kept in x1 and x2.
        var result = new double[x.Length];
        foreach (var (b0, b1, b2, a1, a2) in ((double, double, double, double, double)[])
            [(1.5308412, -2.6509799, 1.1690790, -1.6636551, .7125954), (1, -2, 1, -1.9891697, .9891992)])
        {
            double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
            for (var i = 0; i < x.Length; i++)
            {
                var v = x[i];
                var y = b0 * v + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
                (x2, x1, y2, y1) = (x1, v, y1, y);
                result[i] = y;
            }
            x = result;
        }
        return x;
    }

    /// <summary>Level of the loudest 50 ms in dB.</summary>
    public static double Loudness(double[] x)
    {
        const int step = Tone.Rate / 100;
        var y = Weighted(x);
        // Energy per 10 ms, rounded up so that a shorter rest at the end has a place too.
        var parts = new double[(y.Length + step - 1) / step];
        for (var i = 0; i < y.Length; i++) parts[i / step] += y[i] * y[i];
        var most = 0.0;
        for (var i = 0; i < parts.Length; i++)
        {
            var sum = 0.0;
            // Five neighbouring parts make the 50 ms window, which moves on by 10 ms.
            for (var k = i; k < Math.Min(parts.Length, i + 5); k++) sum += parts[k];
            most = Math.Max(most, sum);
        }
        // Divides by the full window even if the sound is shorter, so a very short sound counts as
        // quieter. The tiny addend keeps silence finite, at about -120.7.
        return 10 * Math.Log10(most / (5 * step) + 1e-12) - .69;
    }
}
