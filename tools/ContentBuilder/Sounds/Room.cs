namespace Wickward.ContentBuilder;

/// <summary>The reverberation of a small room: two diffusers and four crossed delay lines.</summary>
static class Room
{
    /// <summary>Adds the room's answer to a sound to both sides. For a loop it starts with what the end leaves behind.</summary>
    public static void Fill(double[] x, double[] left, double[] right, double seconds, bool loop = false, double dark = .35)
    {
        var lead = loop ? Math.Min(x.Length, (int)(seconds * Tone.Rate)) : 0;
        int za = (int)(Tone.Rate * .0297), zb = (int)(Tone.Rate * .0371), zc = (int)(Tone.Rate * .0411), zd = (int)(Tone.Rate * .0437);
        double ga = Back(za), gb = Back(zb), gc = Back(zc), gd = Back(zd);
        double[] la = new double[za], lb = new double[zb], lc = new double[zc], ld = new double[zd], d1 = new double[241], d2 = new double[557];
        double a = 0, b = 0, c = 0, d = 0, keep = 1 - dark;
        int ia = 0, ib = 0, ic = 0, id = 0, i1 = 0, i2 = 0;
        for (var i = -lead; i < x.Length; i++)
        {
            var v = i < 0 ? x[x.Length + i] : x[i];
            var w = d1[i1];
            var u = v + .6 * w;
            d1[i1] = u;
            v = w - .6 * u;
            w = d2[i2];
            u = v + .6 * w;
            d2[i2] = u;
            v = w - .6 * u;
            a += keep * (la[ia] - a);
            b += keep * (lb[ib] - b);
            c += keep * (lc[ic] - c);
            d += keep * (ld[id] - d);
            la[ia] = v + ga * (a + b + c + d);
            lb[ib] = v + gb * (a - b + c - d);
            lc[ic] = v + gc * (a + b - c - d);
            ld[id] = v + gd * (a - b - c + d);
            if (i >= 0)
            {
                left[i] += a + c;
                right[i] += b + d;
            }
            if (++ia == za) ia = 0;
            if (++ib == zb) ib = 0;
            if (++ic == zc) ic = 0;
            if (++id == zd) id = 0;
            if (++i1 == 241) i1 = 0;
            if (++i2 == 557) i2 = 0;
        }

        double Back(int length) => Math.Pow(10, -3.0 * length / Tone.Rate / seconds) * .5;
    }
}
