namespace Wickward.Engine;

/// <summary>
/// One playing or waiting clip. Calls come while the skeleton moves on, so that there is time to listen after
/// <c>Play</c>; <see cref="Interrupted"/> and <see cref="Ended"/> come inside the call that replaces the entry.
/// </summary>
public sealed class TrackEntry
{
    internal TrackEntry(string clip, int track, bool loop, ClipData data)
    {
        Clip = clip;
        Track = track;
        Loop = loop;
        Data = data;
        Mix = data.Mix;
    }

    /// <summary>As it was asked for.</summary>
    public string Clip { get; }
    public int Track { get; }
    public bool Loop { get; set; }
    public float TimeScale { get; set; } = 1;
    /// <summary>Place in the clip, from 0 to <see cref="Duration"/> in every loop. Events that are jumped over are not raised.</summary>
    public float Time { get; set; }
    public float Duration => Data.Duration;
    /// <summary>Seconds to blend in from what was shown before.</summary>
    public float Mix { get; set; }
    /// <summary>Moves only what hangs on this part: arms for a figure whose legs run. Set it right after <c>Play</c>; null = everything.</summary>
    public string? Below { get; set; }
    bool[]? m_below;
    /// <summary>Played to its end; stands in its last pose. Never true for loops.</summary>
    public bool IsComplete { get; internal set; }

    internal readonly ClipData Data;
    /// <summary>Events at 0 are raised when a loop begins, not only when time has passed.</summary>
    internal bool AtStart = true;
    internal bool HasStarted;
    /// <summary>Waiting entries: seconds after the end of the one before.</summary>
    internal float Delay;
    /// <summary>The entry before has reached its end: the delay runs.</summary>
    internal bool Counting;

    /// <summary>Which parts it moves; null = all.</summary>
    internal bool[]? Parts(SkeletonData data, Outfit outfit)
    {
        if (Below == null || m_below != null) return m_below;
        m_below = new bool[outfit.Parts.Length];
        var top = data.PartIndex(Below);
        foreach (var part in outfit.Hierarchy) m_below[part] = part == top || outfit.Parts[part].Parent is >= 0 and var parent && m_below[parent];
        return m_below;
    }

    /// <summary>Before the first event.</summary>
    public event Action<TrackEntry>? Started;
    /// <summary>A named moment of the clip.</summary>
    public event Action<TrackEntry, string>? Event;
    /// <summary>At the end of every loop; never for an entry that was replaced.</summary>
    public event Action<TrackEntry>? Completed;
    /// <summary>Another entry has taken its place.</summary>
    public event Action<TrackEntry>? Interrupted;
    /// <summary>Always the last call, also for an entry that never started.</summary>
    public event Action<TrackEntry>? Ended;

    internal Action<TrackEntry>? StartedCalls => Started;
    internal Action<TrackEntry, string>? EventCalls => Event;
    internal Action<TrackEntry>? CompletedCalls => Completed;
    internal Action<TrackEntry>? InterruptedCalls => Interrupted;
    internal Action<TrackEntry>? EndedCalls => Ended;
}
