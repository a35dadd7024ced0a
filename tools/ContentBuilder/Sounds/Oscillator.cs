namespace Wickward.ContentBuilder;

/// <summary>Makes the raw sound of a layer: waves, noise, clicks, strings, strikes and voices.</summary>
static class Oscillator
{
    static readonly Dictionary<char, double[]> s_vowels = new()
    {
        ['a'] = [780, 1200, 2500],
        ['e'] = [480, 1750, 2500],
        ['i'] = [310, 2100, 2900],
        ['o'] = [480, 850, 2400],
        ['u'] = [330, 700, 2200],
        ['m'] = [240, 950, 2100],
    };

    public static double[] Make(SoundLayer s, double[] frequency, int count, SoundChance chance) => s.Source switch
    {
        "sine" or "triangle" or "saw" or "square" => Wave(s, s.Source, frequency, count, s.Rough ?? 0, chance),
        "white" or "pink" or "brown" => Noise(s.Source, count, chance),
        "clicks" => Clicks(s, count, chance),
        "pluck" => Pluck(s, frequency[0], count, chance),
        "voice" => Voice(s, frequency, count, chance),
        _ => Strike(s, count),
    };

    /// <summary>A single push of "soft" milliseconds; longer ones sound duller.</summary>
    static double[] Strike(SoundLayer s, int count)
    {
        var width = Math.Max(2, (int)(s.Soft * Tone.Rate / 1000));
        var result = new double[count];
        for (var i = 0; i < Math.Min(width, count); i++) result[i] = Math.Sin(Math.PI * i / width);
        return result;
    }

    /// <summary>Rounds off the corner of saw and square, so that they do not alias.</summary>
    static double Corner(double p, double d)
    {
        if (p < d) return -((1 - p / d) * (1 - p / d));
        return p > 1 - d ? (1 + (p - 1) / d) * (1 + (p - 1) / d) : 0;
    }

    /// <summary>The part of a phase above whole turns.</summary>
    static double Turn(double p) => p >= 2 || p < -1 ? p - Math.Floor(p) : p >= 1 ? p - 1 : p < 0 ? p + 1 : p;

    static double[] Wave(SoundLayer s, string kind, double[] frequency, int count, double rough, SoundChance chance, bool plain = false)
    {
        var result = new double[count];
        var thick = plain ? 0 : s.Thick;
        var width = s.Width;
        var depth = plain ? null : s.FmDepth?.Along(count, even: true);
        foreach (var cents in thick != 0 ? (double[])[-thick, 0, thick] : [0])
        {
            double p = thick != 0 ? (chance.Next() + 1) / 2 : 0, q = 0, k = Math.Pow(2, cents / 1200) / Tone.Rate;
            for (var start = 0; start < count; start += Tone.Block)
            {
                var b = start / Tone.Block;
                double d = frequency[b] * k, e = frequency[b + 1] * k;
                if (rough != 0) d = e = d * (1 + rough * chance.Next());
                e = (e - d) / Tone.Block;
                var m = depth?[b] ?? 0;
                for (var i = start; i < Math.Min(count, start + Tone.Block); i++)
                {
                    result[i] += kind switch
                    {
                        "sine" => m != 0 ? Math.Sin(Math.Tau * p + m * Math.Sin(Math.Tau * q)) : Math.Sin(Math.Tau * p),
                        "triangle" => 1 - 4 * Math.Abs(Turn(p + .25) - .5),
                        "saw" => 2 * p - 1 - Corner(p, d),
                        _ => (p < width ? 1 : -1) + Corner(p, d) - Corner(Turn(p - width), d) + 1 - 2 * width,
                    };
                    p = Turn(p + d);
                    q = Turn(q + d * s.FmRatio);
                    d += e;
                }
            }
        }
        return result;
    }

    static double[] Noise(string kind, int count, SoundChance chance)
    {
        var result = new double[count];
        double a = 0, b = 0, c = 0;
        for (var i = 0; i < count; i++)
        {
            var w = chance.Next();
            if (kind == "pink")
            {
                a = .99765 * a + w * .0990460;
                b = .96300 * b + w * .2965164;
                c = .57000 * c + w * 1.0526913;
                w = a + b + c + w * .1848;
            }
            else if (kind == "brown") w = a = .995 * a + .07 * w;
            result[i] = w;
        }
        return result;
    }

    /// <summary>Repeated clicks, from even (rough 0: motor, creak) to scattered (rough 1: rain, crackle).</summary>
    static double[] Clicks(SoundLayer s, int count, SoundChance chance)
    {
        var rate = (s.Rate ?? throw new SoundException("clicks need a rate per second", "rate")).Along(count);
        var result = new double[count];
        var rough = s.Rough ?? 0;
        for (var t = 0.0; t < count;)
        {
            result[(int)t] += 1 + rough * .7 * chance.Next();
            t += Math.Max(1, Tone.Rate / rate[(int)t / Tone.Block] * (1 - rough - rough * Math.Log((chance.Next() + 1) / 2 + 1e-9)));
        }
        return result;
    }

    /// <summary>A plucked string: a burst of noise runs round a delay line that dulls it a little each time.</summary>
    static double[] Pluck(SoundLayer s, double f, int count, SoundChance chance)
    {
        double bright = s.Bright, ring = s.Ring ?? 1;
        var loss = .5 * (1 - bright) + .02;
        var whole = (int)(Tone.Rate / f - loss - .2);
        var part = Tone.Rate / f - loss - whole;
        double ap = (1 - part) / (1 + part), g = Math.Pow(10, -3 / (f * ring));
        double soft = 0, low = 0, c = 1 - Math.Exp(-2 * Math.PI * f * (1 + 5 * bright) / Tone.Rate);
        var burst = new double[whole];
        for (var i = 0; i < whole; i++)
        {
            soft += c * (chance.Next() - soft);
            low += c * (soft - low);
            burst[i] = low;
        }
        var spot = Math.Max(1, (int)(whole * s.Spot));
        var line = new double[whole];
        var sum = 0.0;
        for (var i = 0; i < whole; i++) sum += line[i] = burst[i] - burst[i >= spot ? i - spot : i - spot + whole];
        for (var i = 0; i < whole; i++) line[i] -= sum / whole;
        var result = new double[count];
        double last = 0, x1 = 0, y1 = 0;
        for (int i = 0, at = 0; i < count; i++, at = at + 1 == whole ? 0 : at + 1)
        {
            var v = result[i] = line[at];
            var x = g * ((1 - loss) * v + loss * last);
            last = v;
            y1 = ap * x + x1 - ap * y1;
            x1 = x;
            line[at] = y1;
        }
        return result;
    }

    /// <summary>A voice: a buzz and breath through three resonances that glide along the vowels.</summary>
    static double[] Voice(SoundLayer s, double[] frequency, int count, SoundChance chance)
    {
        var x = Wave(s, "saw", frequency, count, s.Rough ?? .02, chance, plain: true);
        for (var i = 0; i < count; i++) x[i] += s.Breath * 2 * chance.Next();
        if (s.Say.FirstOrDefault(v => !s_vowels.ContainsKey(v)) is var wrong && wrong != '\0') throw new SoundException($"'{wrong}' is none of a e i o u m", "say");
        var result = new double[count];
        double[] levels = [1, .6, .22];
        for (var k = 0; k < levels.Length; k++)
        {
            List<double> path = [s_vowels[s.Say[0]][k]];
            for (var i = 1; i < s.Say.Length; i++)
            {
                path.Add((double)(i * count) / Tone.Rate / (s.Say.Length - 1));
                path.Add(s_vowels[s.Say[i]][k]);
            }
            var part = Filter.Sieve(x, FilterKind.Band, new Bend([.. path]).Along(count, 1 / s.Size), 6);
            for (var i = 0; i < count; i++) result[i] += part[i] * levels[k];
        }
        return result;
    }
}
