namespace Wickward.Game;

/// <summary>
/// The one place that stops or slows the game. Whoever asks gets an id and gives the same id back: while a pause stands, time stands;
/// otherwise the slowest request wins.
/// </summary>
public static partial class TimeScaleArbiter
{
    static readonly List<int> s_pauses = [];
    static readonly List<(int id, float scale, double until)> s_slow = [];
    static int s_last;

    public static bool IsPaused => s_pauses.Count > 0;

    public static int Pause()
    {
        s_pauses.Add(++s_last);
        Apply();
        return s_last;
    }

    public static void UnPause(int id)
    {
        if (s_pauses.Remove(id)) Apply();
    }

    /// <summary>The time limit in real seconds ends a request whose owner is gone; 0 = none.</summary>
    public static int StartSlowMotion(float scale, float failSafeDuration)
    {
        s_slow.Add((++s_last, Math.Clamp(scale, 0.01f, 1), failSafeDuration > 0 ? Time.RealNow + failSafeDuration : double.PositiveInfinity));
        Apply();
        return s_last;
    }

    public static void StopSlowMotion(int id)
    {
        for (var i = s_slow.Count - 1; i >= 0; i--)
            if (s_slow[i].id == id) s_slow.RemoveAt(i);
        Apply();
    }

    /// <summary>A change of scene drops the pauses and keeps the slow motions.</summary>
    public static void ClearPauses()
    {
        s_pauses.Clear();
        Apply();
    }

    public static void ClearAll()
    {
        s_slow.Clear();
        ClearPauses();
    }

    /// <summary>Once a frame: ends what has run out.</summary>
    public static void Update()
    {
        var before = s_slow.Count;
        for (var i = s_slow.Count - 1; i >= 0; i--)
            if (s_slow[i].until <= Time.RealNow) s_slow.RemoveAt(i);
        if (s_slow.Count != before) Apply();
    }

    static void Apply()
    {
        var scale = s_pauses.Count > 0 ? 0f : 1f;
        foreach (var slow in s_slow) scale = Math.Min(scale, slow.scale);
        Time.Scale = scale;
    }
}
