/*
 * Holds tables of partials and runs a signal through them as a bank of resonators side by side,
 * adding up their outputs. Each partial's pitch is its ratio times the given frequency, and its
 * decay time is its share of the ring time. The input acts as the blow: a short click rings
 * clearly, while longer noise keeps exciting the partials.
 */
namespace Wickward.ContentBuilder;

/// <summary>Resonances of things that ring when they are struck.</summary>
static class Bodies
{
    /// <summary>The partials of each thing: frequency ratio, strength, and length as a share of "ring".</summary>
    public static readonly Dictionary<string, (double Ratio, double Strength, double Share)[]> All = new()
    {
        ["bell"] = [(.5, .5, 1), (1, 1, .8), (1.19, .6, .6), (1.5, .35, .45), (2, .8, .5), (2.52, .3, .3), (3.01, .3, .25), (4.1, .2, .15)],
        ["bar"] = [(1, 1, 1), (2.76, .35, .4), (5.4, .18, .18), (8.93, .08, .08)],
        ["comb"] = [(1, 1, 1), (2, .15, .5), (6.27, .35, .12), (11.2, .15, .05)],
        ["blade"] = [(1, .8, .8), (1.007, .6, 1), (2.71, 1, .7), (2.73, .6, .8), (4.95, .5, .4), (5.43, .4, .4), (8.2, .25, .2)],
        ["plate"] = [(1, 1, 1), (1.52, .7, .9), (2.03, .6, .7), (2.67, .6, .6), (3.33, .5, .5), (4.08, .4, .4), (4.93, .3, .3), (6.1, .2, .2)],
        ["coin"] = [(1, 1, 1), (1.48, .5, .8), (2.11, .3, .5), (2.83, .12, .3)],
        ["glass"] = [(1, 1, 1), (2.32, .5, .6), (4.25, .3, .35), (6.63, .15, .2)],
        ["wood"] = [(1, 1, 1), (2.45, .5, .5), (3.95, .35, .3), (6.1, .2, .2)],
        ["box"] = [(1, 1, 1), (1.58, .8, .8), (2.24, .6, .6), (2.92, .5, .5), (3.9, .3, .4), (5.2, .2, .3)],
        ["bone"] = [(1, 1, 1), (1.83, .7, .7), (3.41, .5, .5), (5.3, .4, .3)],
        ["skin"] = [(1, 1, 1), (1.59, .5, .6), (2.14, .3, .5), (2.65, .2, .4), (3.16, .12, .3)],
    };

    /// <summary>Sends a signal through the resonances of a struck thing.</summary>
    public static double[] Strike(double[] x, string name, double frequency, double ring)
    {
        // The result is as long as the input, so ringing beyond its end is cut off.
        var result = new double[x.Length];
        foreach (var (ratio, strength, share) in All[name])
        {
            // Leaves out partials too high for the sample rate, which would otherwise fold back as
            // false lower tones.
            if (frequency * ratio >= 18900) continue;
            var w = 2 * Math.PI * frequency * ratio / Tone.Rate;
            // Since exp(-6.9) is about .001, a partial falls by 60 dB in ring * share seconds:
            // with ring 2 and share .45, in .9 s.
            var r = Math.Exp(-6.9 / (ring * share * Tone.Rate));
            // The factor sin(w) evens out the resonator's gain, so that a single click of 1 makes
            // each partial swing to about its strength, whatever its pitch.
            double a = 2 * r * Math.Cos(w), b = r * r, k = strength * Math.Sin(w), y1 = 0, y2 = 0;
            for (var i = 0; i < x.Length; i++)
            {
                (y1, y2) = (k * x[i] + a * y1 - b * y2, y1);
                result[i] += y1;
            }
        }
        return result;
    }
}
