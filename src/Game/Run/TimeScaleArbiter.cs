namespace Wickward.Game;

/// <summary>
/// The one place that stops or slows the game, at home as in a run. Whoever asks gets an id, from 1 on, and gives the same id back:
/// while a pause stands, time stands.
/// </summary>
public static partial class TimeScaleArbiter
{
    /// <summary>Slower than this is a pause, and whoever wants one has to say so.</summary>
    const float Slowest = 0.01f;

    static readonly List<int> s_pauses = [];
    static readonly List<(int id, float scale, double until)> s_slow = [];
    static int s_last;

    public static bool IsPaused => s_pauses.Count > 0;

    public static int Pause()
    {
        s_pauses.Add(++s_last);
        SetScale(0);
        return s_last;
    }

    /// <summary>An id that does not stand any more, or 0, ends nobody else's pause.</summary>
    public static void UnPause(int id)
    {
        s_pauses.Remove(id);
        Apply();
    }

    /// <summary>
    /// The newest request counts at once, also over a slower one; when any ends, the slowest of those left counts. The time limit in
    /// real seconds ends a request whose owner is gone; below 0 there is none. -1 for what would not slow anything.
    /// </summary>
    public static int StartSlowMotion(float scale, float failSafeDuration)
    {
        if (scale >= 1) return -1;
        scale = Math.Max(scale, Slowest);
        s_slow.Add((++s_last, scale, failSafeDuration >= 0 ? Time.RealNow + failSafeDuration : double.PositiveInfinity));
        if (!IsPaused) SetScale(scale);
        Lasting.Get<TimeKeeper>();
        return s_last;
    }

    public static void StopSlowMotion(int id)
    {
        for (var i = 0; i < s_slow.Count; i++)
        {
            if (s_slow[i].id != id) continue;
            s_slow.RemoveAt(i);
            Apply();
            return;
        }
    }

    /// <summary>A change of scene drops the pauses. Slow motions stay, and count again with the next change.</summary>
    public static void ClearPauses()
    {
        s_pauses.Clear();
        SetScale(1);
    }

    public static void ClearAll()
    {
        ClearSlowMotions();
        ClearPauses();
    }

    public static void ClearSlowMotions()
    {
        s_slow.Clear();
        Apply();
    }

    /// <summary>Once a frame: ends what has run out.</summary>
    internal static void Update()
    {
        var before = s_slow.Count;
        for (var i = s_slow.Count - 1; i >= 0; i--)
            if (s_slow[i].until < Time.RealNow) s_slow.RemoveAt(i);
        if (s_slow.Count != before) Apply();
    }

    static void Apply()
    {
        var scale = IsPaused ? 0f : 1f;
        foreach (var slow in s_slow) scale = Math.Min(scale, slow.scale);
        SetScale(scale);
    }

    /// <summary>A world that stands still makes no noise; the interface and the music go on.</summary>
    static void SetScale(float scale)
    {
        Time.Scale = scale;
        Sounds.Paused = IsPaused;
    }
}
