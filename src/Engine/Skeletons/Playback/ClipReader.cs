namespace Wickward.Engine;

/// <summary>
/// Reads the poses of a clip at any time. Worked out once for each clip: how fast a part passes each row, and
/// which of its values change at all.
/// </summary>
sealed class ClipReader
{
    const int Width = 5;
    readonly ClipData m_clip;
    readonly float[][] m_slopes;
    readonly byte[] m_moving;

    public ClipReader(ClipData clip)
    {
        m_clip = clip;
        m_slopes = new float[clip.Tracks.Length][];
        m_moving = new byte[clip.Tracks.Length];
        for (var t = 0; t < clip.Tracks.Length; t++)
        {
            var values = clip.Tracks[t].Values;
            m_slopes[t] = new float[values.Length];
            for (var i = 0; i < values.Length; i++)
            {
                if (values[i] != values[i % Width]) m_moving[t] |= (byte)(1 << i % Width);
                m_slopes[t][i] = Slope(values, i / Width, i % Width);
            }
        }
    }

    /// <summary>Writes the pose of every part that the clip moves, or only of the parts marked in <paramref name="only"/>.</summary>
    public void Read(float time, Figure figure, bool[]? only = null)
    {
        var tracks = m_clip.Tracks;
        Span<float> values = stackalloc float[Width];
        var placed = false;
        for (var t = 0; t < tracks.Length; t++)
        {
            if (only != null && !only[tracks[t].Part]) continue;
            if (tracks[t].Placed) { placed = true; continue; }
            Values(t, time, values);
            figure.Pose[tracks[t].Part] = new() { Turn = values[0], X = values[1], Y = values[2], ScaleX = values[3], ScaleY = values[4] };
        }
        if (!placed) return;
        // Placed feet and hands come last, as they depend on the pose of the body.
        for (var t = 0; t < tracks.Length; t++)
        {
            if (!tracks[t].Placed || only != null && !only[tracks[t].Part]) continue;
            Values(t, time, values);
            figure.Place(tracks[t].Part, values[0], values[1], values[2]);
        }
    }

    void Values(int track, float time, Span<float> result)
    {
        var values = m_clip.Tracks[track].Values;
        var times = m_clip.Times;
        values.AsSpan(0, Width).CopyTo(result);
        if (m_moving[track] == 0) return;

        var end = times[^1];
        time -= m_clip.Tracks[track].Lag;
        if (!m_clip.Loop) time = Math.Clamp(time, 0, end);
        else if (time < 0 || time >= end) time -= MathF.Floor(time / end) * end;
        var row = 0;
        while (row < times.Length - 2 && times[row + 1] <= time) row++;
        var span = times[row + 1] - times[row];
        var way = Math.Clamp((time - times[row]) / span, 0, 1);
        var ease = m_clip.Eases[row + 1];
        var slopes = m_slopes[track];
        for (var i = 0; i < Width; i++)
        {
            if ((m_moving[track] & 1 << i) == 0) continue;
            int from = row * Width + i, to = from + Width;
            result[i] = ease == ClipEase.Flow
                ? values[from] + (values[to] - values[from]) * way * way * (3 - 2 * way)
                    + span * (slopes[from] * way * (1 - way) * (1 - way) - slopes[to] * way * way * (1 - way))
                : values[from] + (values[to] - values[from]) * Eased(ease, way);
        }
    }

    static float Eased(ClipEase ease, float t) => ease switch
    {
        ClipEase.In => t * t * t,
        ClipEase.Out => 1 - (1 - t) * (1 - t) * (1 - t),
        ClipEase.Soft => t * t * (3 - 2 * t),
        ClipEase.Over => 1 + 2.7f * (t - 1) * (t - 1) * (t - 1) + 1.7f * (t - 1) * (t - 1),
        ClipEase.Hold => t >= 1 ? 1 : 0,
        _ => t,
    };

    /// <summary>The speed at which a value passes a row, so that it moves on evenly; 0 where it turns back.</summary>
    float Slope(float[] values, int row, int column)
    {
        var last = m_clip.Times.Length - 1;
        if (last < 1 || !m_clip.Loop && (row == 0 || row == last)) return 0;
        float before = Speed(values, row == 0 ? last - 1 : row - 1, column), after = Speed(values, row == last ? 0 : row, column);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    float Speed(float[] values, int row, int column) =>
        (values[(row + 1) * Width + column] - values[row * Width + column]) / (m_clip.Times[row + 1] - m_clip.Times[row]);
}
