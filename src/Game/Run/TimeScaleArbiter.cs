namespace Wickward.Game;

/// <summary>Pauses and slows the game, at home and in runs. Each request gets an id from 1 on, which ends it. Time stands still while any pause is left.</summary>
public static partial class TimeScaleArbiter
{
    /// <summary>Slowest speed of a slow motion; anything slower must be asked for as a pause.</summary>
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

    /// <summary>Ends a pause. An id that is not valid any more, or 0, does nothing.</summary>
    public static void UnPause(int id)
    {
        s_pauses.Remove(id);
        Apply();
    }

    /// <summary>
    /// Slows the game down. The newest request counts at once; when one ends, the slowest of the others counts. The limit in real seconds
    /// ends a request whose owner is gone; below 0 there is none. Returns -1 for a scale that slows nothing.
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

    /// <summary>Ends all pauses when the screen changes. Slow motions stay, and count again with the next request or end.</summary>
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

    /// <summary>Ends slow motions whose time limit is reached. Called once per frame.</summary>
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

    /// <summary>Sounds of the world stop with a pause; the interface and the music go on.</summary>
    static void SetScale(float scale)
    {
        Time.Scale = scale;
        Sounds.Paused = IsPaused;
    }
}
