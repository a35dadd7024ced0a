namespace Wickward.Engine;

/// <summary>Playing clips on tracks. Higher tracks move only the parts that their clips name.</summary>
public sealed partial class Puppet
{
    static readonly ClipData s_missing = new() { Name = "", Duration = .1f, Times = [0, .1f], Eases = [ClipEase.Line, ClipEase.Line] };

    readonly List<Track> m_tracks = [];

    public event Action<TrackEntry>? Started;
    /// <summary>Events of all tracks: the entry and the event's name.</summary>
    public event Action<TrackEntry, string>? Event;
    public event Action<TrackEntry>? Completed;
    public event Action<TrackEntry>? Interrupted;
    public event Action<TrackEntry>? Ended;

    public TrackEntry Play(string clip, bool loop = false, int track = 0, float? mix = null)
    {
        var entry = Make(clip, track, loop);
        if (mix != null) entry.Mix = mix.Value;
        var on = On(track);
        ThrowAway(on);
        Change(on, entry, entry.Mix);
        return entry;
    }

    /// <summary>Plays a clip after the current one, at its end (or the end of its loop) plus the delay.</summary>
    public TrackEntry Queue(string clip, bool loop = false, int track = 0, float delay = 0)
    {
        var entry = Make(clip, track, loop);
        entry.Delay = Math.Max(delay, 0);
        var on = On(track);
        if (on.Current == null && on.Waiting.Count == 0 && entry.Delay == 0) Change(on, entry, entry.Mix);
        else on.Waiting.Add(entry);
        return entry;
    }

    /// <summary>Fades the track out.</summary>
    public void Empty(int track, float mix = .1f)
    {
        if (track >= m_tracks.Count) return;
        ThrowAway(m_tracks[track]);
        if (m_tracks[track].Current != null) Change(m_tracks[track], null, mix);
    }

    /// <summary>Takes everything off the track at once.</summary>
    public void Clear(int track)
    {
        if (track >= m_tracks.Count) return;
        var on = m_tracks[track];
        ThrowAway(on);
        var before = on.Current;
        on.Stop();
        if (before != null) End(before);
    }

    public void ClearAll()
    {
        for (var i = 0; i < m_tracks.Count; i++) Clear(i);
    }

    public TrackEntry? Current(int track = 0) => track < m_tracks.Count ? m_tracks[track].Current : null;

    public bool HasClip(string clip) => Find(clip) != null;
    public float Duration(string clip) => (Find(clip) ?? Missing(clip)).Duration;
    /// <summary>Whether the clip is made to be played again and again.</summary>
    public bool Loops(string clip) => (Find(clip) ?? Missing(clip)).Loop;
    /// <summary>Seconds of the event in the clip; -1 when it has none.</summary>
    public float EventTime(string clip, string name) => (Find(clip) ?? Missing(clip)).EventTime(name);

    /// <summary>
    /// Prefix of the clips to prefer, as "class-4" for "class-4/idle"; empty = that of the skins. A clip that loops begins anew
    /// with a change.
    /// </summary>
    public string Stance
    {
        get => m_stance;
        set
        {
            if (m_stance == value) return;
            m_stance = value;
            if (Current() is { Loop: true } entry) Play(entry.Clip, loop: true);
        }
    }
    string m_stance = "";

    ClipData? Find(string clip) => m_stance == "" ? Known.FindClip(clip, m_figure.Outfit) : Known.FindClip($"{m_stance}/{clip}");

    /// <summary>Reports a missing clip and gives a short empty one, so that code that waits for its end goes on.</summary>
    ClipData Missing(string clip)
    {
        Log.Error($"{m_owner}: skeleton '{Known.Key}' has no clip '{clip}'{Spelling.Hint(clip, Known.Clips.Select(c => c.Name))}");
        return s_missing;
    }

    TrackEntry Make(string clip, int track, bool loop) => new(clip, track, loop, Find(clip) ?? Missing(clip));

    Track On(int track)
    {
        while (m_tracks.Count <= track)
        {
            var made = new Track();
            made.Size(Known.Parts.Length);
            m_tracks.Add(made);
            m_read = false;
        }
        return m_tracks[track];
    }

    void Change(Track track, TrackEntry? entry, float mix)
    {
        var before = track.Current;
        var isBase = m_tracks[0] == track;
        // The blend starts from the pose that was shown last, even if this frame has changed the track several times.
        if (mix > 0 && (m_shown || !isBase))
        {
            if (!m_read) Read();
            track.MixFrom(before, mix, isBase, m_figure);
        }
        else track.Stop();
        track.Current = entry;
        if (before == null) return;
        before.InterruptedCalls.Raise(before, m_owner);
        Interrupted.Raise(before, m_owner);
        End(before);
    }

    void ThrowAway(Track track)
    {
        // Listeners may put new entries on the track meanwhile.
        while (track.Waiting.Count > 0)
        {
            var entry = track.Waiting[^1];
            track.Waiting.RemoveAt(track.Waiting.Count - 1);
            End(entry);
        }
    }

    void End(TrackEntry entry)
    {
        entry.EndedCalls.Raise(entry, m_owner);
        Ended.Raise(entry, m_owner);
    }

    void StopAll()
    {
        if (m_data != null) ClearAll();
    }
}
