namespace Wickward.Engine;

/// <summary>Moves the tracks on in time. Every event of a clip is raised once and in order, however long the frame was.</summary>
public sealed partial class Puppet
{
    public float TimeScale { get; set; } = 1;

    /// <summary>
    /// Units a second at which the figure walks. Clips that walk play as fast as their feet must go for it; 0 plays them
    /// as they are written.
    /// </summary>
    public float WalkSpeed { get; set; }

    internal void Advance(float delta)
    {
        if (m_data == null) return;
        delta *= Math.Max(TimeScale, 0);
        if (delta > 0)
        {
            m_shown |= m_tracks.Count > 0;
            for (var i = 0; i < m_tracks.Count; i++)
            {
                m_tracks[i].Pass(delta);
                Advance(m_tracks[i], delta);
            }
        }
        m_read = m_posed = false;
        // Aiming and following need the pose now. Otherwise it is worked out when it is read, so a figure out of view costs nothing.
        if (Posed != null || m_aims.Count > 0 || m_followers.Count > 0) Pose();
        for (var i = 0; i < m_followers.Count; i++) m_followers[i].Follow();
    }

    void Advance(Track track, float delta)
    {
        while (true)
        {
            var entry = track.Current;
            var next = track.Waiting.Count > 0 ? track.Waiting[0] : null;
            if (entry == null || entry.IsComplete)
            {
                if (next == null) return;
                next.Counting = true;
            }
            if (entry is { HasStarted: false })
            {
                entry.HasStarted = true;
                entry.StartedCalls.Raise(entry, m_owner);
                Started.Raise(entry, m_owner);
                if (track.Current != entry) return;
            }

            // Steps to the end of the frame, of the clip, or of the next entry's delay, whichever comes first.
            var speed = entry == null || entry.IsComplete ? 0 : Math.Max(entry.TimeScale, 0) * Pace(entry.Data);
            var toEnd = speed > 0 ? Math.Max(entry!.Duration - entry.Time, 0) / speed : float.PositiveInfinity;
            var toNext = next is { Counting: true } ? next.Delay : float.PositiveInfinity;
            var step = Math.Min(delta, Math.Min(toEnd, toNext));
            var atEnd = toEnd <= step;
            if (speed > 0 && !MoveTo(track, entry!, atEnd ? entry!.Duration : entry!.Time + step * speed)) return;
            delta -= step;
            if (next is { Counting: true }) next.Delay -= step;

            if (atEnd)
            {
                if (!entry!.Loop) entry.IsComplete = true;
                entry.CompletedCalls.Raise(entry, m_owner);
                if (track.Current == entry) Completed.Raise(entry, m_owner);
                if (track.Current != entry) return;
                next = track.Waiting.Count > 0 ? track.Waiting[0] : null;
                if (next != null) next.Counting = true;
            }
            if (next is { Counting: true, Delay: <= 0 })
            {
                track.Waiting.RemoveAt(0);
                Change(track, next, next.Mix);
                if (track.Current != next) return;
            }
            else if (atEnd && entry!.Loop) (entry.Time, entry.AtStart) = (0, true);
            else if (delta <= 0) return;
        }
    }

    /// <summary>Moves an entry on and raises the events in between; false when a listener has put something else on the track.</summary>
    bool MoveTo(Track track, TrackEntry entry, float time)
    {
        var from = entry.AtStart && entry.Time == 0 ? -1 : entry.Time;
        entry.AtStart = false;
        entry.Time = time;
        foreach (var e in entry.Data.Events)
        {
            if (e.Time <= from || e.Time > time) continue;
            entry.EventCalls.Raise(entry, e.Name, m_owner);
            if (track.Current == entry) Event.Raise(entry, e.Name, m_owner);
            if (track.Current != entry) return false;
        }
        return true;
    }

    /// <summary>Speed of a walking clip at which its feet do not slide; 1 for others, and for a figure that is held back.</summary>
    float Pace(ClipData clip) => clip.Pace <= 0 || WalkSpeed < clip.Pace * .1f ? 1 : Math.Clamp(WalkSpeed / clip.Pace, .4f, 2.5f);
}
