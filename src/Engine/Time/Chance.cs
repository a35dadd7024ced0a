namespace Wickward.Engine;

/// <summary>The one source of random numbers. With the same seed and the same input a run repeats itself exactly.</summary>
public static class Chance
{
    static ulong s_state = 0x9E3779B97F4A7C15;

    /// <summary>Begins a new sequence. The seed is mixed, so that neighbouring seeds do not give the same sequence one number apart.</summary>
    public static void Seed(long seed) => s_state = Mix(unchecked((ulong)seed * 0xD1342543DE82EF95 + 0x632BE59BD9B4E019));

    static uint Next()
    {
        // A fixed step and a hash: small, fast and the same on every machine.
        s_state = unchecked(s_state + 0x9E3779B97F4A7C15);
        return (uint)(Mix(s_state) >> 32);
    }

    static ulong Mix(ulong z)
    {
        z = unchecked((z ^ (z >> 30)) * 0xBF58476D1CE4E5B9);
        z = unchecked((z ^ (z >> 27)) * 0x94D049BB133111EB);
        return z ^ (z >> 31);
    }

    /// <summary>A random number from 0 (included) to 1 (excluded).</summary>
    public static float Value => (Next() >> 8) * (1f / (1 << 24));

    public static float Range(float from, float to) => from + (to - from) * Value;

    /// <summary>A whole number from <paramref name="from"/> to below <paramref name="to"/>; <paramref name="from"/> when there is none between.</summary>
    public static int Range(int from, int to) => to <= from ? from : from + (int)(((ulong)Next() * (ulong)((long)to - from)) >> 32);

    /// <summary>True in this share of all cases.</summary>
    public static bool Roll(float share) => Value < share;

    public static T Pick<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];

    /// <summary>A random index, each as likely as its weight; -1 when no weight is above 0.</summary>
    public static int Weighted(ReadOnlySpan<float> weights)
    {
        var sum = 0f;
        foreach (var w in weights) sum += Math.Max(w, 0);
        var at = Value * sum;
        var last = -1;
        for (var i = 0; i < weights.Length; i++)
        {
            if (weights[i] <= 0) continue;
            last = i;
            if ((at -= weights[i]) < 0) return i;
        }
        return last;
    }

    public static void Shuffle<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var j = Range(0, i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
