namespace Wickward.Engine;

/// <summary>
/// One track of a puppet: what plays, what waits, and the blend away from what was shown at the last change. That pose is
/// kept, so a blend that is broken off goes on from where it was.
/// </summary>
sealed class Track
{
    public TrackEntry? Current;
    public readonly List<TrackEntry> Waiting = [];

    /// <summary>The figure as it stood after this track, last time.</summary>
    PartPose[] _shown = [];
    PartPose[] _from = [];
    /// <summary>Parts that blend: what the clips before this one moved.</summary>
    bool[] _blends = [];
    float _length, _passed;

    public bool IsMixing => _passed < _length;

    public void Size(int parts)
    {
        Current = null;
        Waiting.Clear();
        _length = _passed = 0;
        _shown = new PartPose[parts];
        _from = new PartPose[parts];
        _blends = new bool[parts];
    }

    public void Pass(float seconds)
    {
        if (IsMixing) _passed += seconds;
    }

    public void Stop()
    {
        Current = null;
        _length = _passed = 0;
    }

    /// <summary>From now on blends away from what was shown last.</summary>
    public void MixFrom(TrackEntry? before, float seconds, bool allParts, Figure figure)
    {
        if (!IsMixing) Array.Clear(_blends);
        if (allParts) Array.Fill(_blends, true);
        else if (before != null) Mark(before.Data, figure);
        Array.Copy(_shown, _from, _shown.Length);
        _length = seconds;
        _passed = 0;
    }

    /// <summary>Moves the figure as this track asks, over what the tracks below have done.</summary>
    public void Apply(SkeletonData data, Figure figure)
    {
        var only = Current?.Parts(data, figure.Outfit);
        Current?.Data.Reader.Read(Current.Time, figure, only);
        if (IsMixing)
        {
            if (Current != null) Mark(Current.Data, figure, only);
            var share = _passed / _length;
            for (var i = 0; i < _blends.Length; i++)
                if (_blends[i]) figure.Pose[i] = PartPose.Mix(_from[i], figure.Pose[i], share);
        }
        Array.Copy(figure.Pose, _shown, _shown.Length);
    }

    void Mark(ClipData clip, Figure figure, bool[]? only = null)
    {
        var parts = figure.Outfit.Parts;
        foreach (var track in clip.Tracks)
        {
            if (only != null && !only[track.Part]) continue;
            _blends[track.Part] = true;
            if (!track.Placed || parts[track.Part].Parent is var low && low < 0) continue;
            // Thigh and shin follow a placed foot.
            _blends[low] = true;
            if (parts[low].Parent >= 0) _blends[parts[low].Parent] = true;
        }
    }
}
