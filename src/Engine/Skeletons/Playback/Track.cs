namespace Wickward.Engine;

/// <summary>
/// A track of a puppet: the clip that plays, those that wait, and the blend away from the pose shown at the last change. That pose is
/// kept, so that a blend that is interrupted goes on from where it was.
/// </summary>
sealed class Track
{
    public TrackEntry? Current;
    public readonly List<TrackEntry> Waiting = [];

    /// <summary>Pose of the figure after this track, when it was last applied.</summary>
    PartPose[] m_shown = [];
    PartPose[] m_from = [];
    /// <summary>Parts that blend: those that the clips before this one moved.</summary>
    bool[] m_blends = [];
    float m_length, m_passed;

    public bool IsMixing => m_passed < m_length;

    public void Size(int parts)
    {
        Current = null;
        Waiting.Clear();
        m_length = m_passed = 0;
        m_shown = new PartPose[parts];
        m_from = new PartPose[parts];
        m_blends = new bool[parts];
    }

    public void Pass(float seconds)
    {
        if (IsMixing) m_passed += seconds;
    }

    public void Stop()
    {
        Current = null;
        m_length = m_passed = 0;
    }

    /// <summary>Begins a blend away from the pose that was shown last.</summary>
    public void MixFrom(TrackEntry? before, float seconds, bool allParts, Figure figure)
    {
        if (!IsMixing) Array.Clear(m_blends);
        if (allParts) Array.Fill(m_blends, true);
        else if (before != null) Mark(before.Data, figure);
        Array.Copy(m_shown, m_from, m_shown.Length);
        m_length = seconds;
        m_passed = 0;
    }

    /// <summary>Poses the figure by this track's clip, over the poses of the tracks below.</summary>
    public void Apply(SkeletonData data, Figure figure)
    {
        var only = Current?.Parts(data, figure.Outfit);
        Current?.Data.Reader.Read(Current.Time, figure, only);
        if (IsMixing)
        {
            if (Current != null) Mark(Current.Data, figure, only);
            var share = m_passed / m_length;
            for (var i = 0; i < m_blends.Length; i++)
                if (m_blends[i]) figure.Pose[i] = PartPose.Mix(m_from[i], figure.Pose[i], share);
        }
        Array.Copy(figure.Pose, m_shown, m_shown.Length);
    }

    void Mark(ClipData clip, Figure figure, bool[]? only = null)
    {
        var parts = figure.Outfit.Parts;
        foreach (var track in clip.Tracks)
        {
            if (only != null && !only[track.Part]) continue;
            m_blends[track.Part] = true;
            if (!track.Placed || parts[track.Part].Parent is var low && low < 0) continue;
            // Thigh and shin follow a placed foot.
            m_blends[low] = true;
            if (parts[low].Parent >= 0) m_blends[parts[low].Parent] = true;
        }
    }
}
