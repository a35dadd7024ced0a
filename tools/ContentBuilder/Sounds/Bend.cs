namespace Wickward.ContentBuilder;

/// <summary>A value that may change over time: one number, or value, time, value, time, value, with times in seconds from the layer's start.</summary>
sealed class Bend(params double[] points)
{
    /// <summary>The values for this many samples, one per block. They change by equal ratios, or by equal amounts if <paramref name="even"/>.</summary>
    public double[] Along(int samples, double scale = 1, bool even = false)
    {
        var path = new double[samples / Tone.Block + 2];
        if (points.Length == 1)
        {
            Array.Fill(path, points[0] * scale);
            return path;
        }
        var count = (points.Length + 1) / 2;
        double Time(int i) => i == 0 ? 0 : i < count ? points[i * 2 - 1] : 1e9;
        double Value(int i) => points[Math.Min(i, count - 1) * 2];
        var k = 0;
        for (var b = 0; b < path.Length; b++)
        {
            var t = (double)(b * Tone.Block) / Tone.Rate;
            while (t >= Time(k + 1)) k++;
            double x = (t - Time(k)) / (Time(k + 1) - Time(k)), from = Value(k), to = Value(k + 1);
            path[b] = (even ? from + (to - from) * x : from * Math.Pow(to / from, x)) * scale;
        }
        return path;
    }
}
