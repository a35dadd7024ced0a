using System.Numerics;

namespace Wickward.Engine;

/// <summary>A puppet of parts on bones, played on tracks. Names are "skin/clip"; when the prefixed one is missing the plain one is used.</summary>
public sealed partial class Skeleton : Renderer
{
    /// <summary>In data the key of the skeleton.</summary>
    public SkeletonData Data { get; set; } = null!;
    public float TimeScale { get; set; } = 1;
    /// <summary>Runs on while the game is paused.</summary>
    public bool Unscaled { get; set; }

    public TrackEntry Play(string clip, bool loop = false, int track = 0, float? mix = null) => throw new NotImplementedException();
    /// <summary>After the entry that runs, at its end (or the end of its loop) plus the delay.</summary>
    public TrackEntry Queue(string clip, bool loop = false, int track = 0, float delay = 0) => throw new NotImplementedException();
    /// <summary>Fades the track out.</summary>
    public void Empty(int track, float mix = 0.1f) => throw new NotImplementedException();
    /// <summary>Takes everything off the track at once.</summary>
    public void Clear(int track) => throw new NotImplementedException();
    public void ClearAll() => throw new NotImplementedException();
    public TrackEntry? Current(int track = 0) => throw new NotImplementedException();

    public bool HasClip(string clip) => throw new NotImplementedException();
    public float Duration(string clip) => throw new NotImplementedException();
    /// <summary>Seconds of the event in the clip; -1 when it has none.</summary>
    public float EventTime(string clip, string name) => throw new NotImplementedException();

    /// <summary>One skin, or several mixed: later ones win.</summary>
    public void SetSkin(params ReadOnlySpan<string> skins) => throw new NotImplementedException();
    public void SetPartColor(string part, Color color) => throw new NotImplementedException();
    /// <summary>Shows another picture on the part; null brings the skin's own back.</summary>
    public void SetPartSprite(string part, string? sprite) => throw new NotImplementedException();

    public Bone Bone(string name) => throw new NotImplementedException();
    public bool HasBone(string name) => throw new NotImplementedException();
    /// <summary>World corners of an area that follows a part ("hit", "blade", "beam"); false when there is none.</summary>
    public bool Area(string name, Span<Vector2> corners) => throw new NotImplementedException();

    /// <summary>Events of all tracks: the entry and the event's name.</summary>
    public event Action<TrackEntry, string>? Event;
    public event Action<TrackEntry>? Completed;
    /// <summary>After the clips are applied and before drawing: aim here by writing bones.</summary>
    public event Action? Posed;

    public override (Vector2 Min, Vector2 Max) Bounds => throw new NotImplementedException();
    protected internal override void Draw(Canvas canvas) => throw new NotImplementedException();
}

/// <summary>One playing or waiting clip.</summary>
public sealed class TrackEntry
{
    public string Clip { get; internal set; } = "";
    public int Track { get; internal set; }
    public bool Loop { get; set; }
    public float TimeScale { get; set; } = 1;
    public float Time { get; set; }
    public float Duration { get; internal set; }
    public float Mix { get; set; }

    public event Action<TrackEntry>? Started;
    public event Action<TrackEntry, string>? Event;
    /// <summary>At the end of every loop; never for an entry that was replaced.</summary>
    public event Action<TrackEntry>? Completed;
    public event Action<TrackEntry>? Interrupted;
    /// <summary>Always the last call.</summary>
    public event Action<TrackEntry>? Ended;
}

/// <summary>A bone after the clips are applied. Values set in <see cref="Skeleton.Posed"/> are shown in this frame.</summary>
public sealed class Bone
{
    public string Name { get; internal set; } = "";
    public float LocalRotation { get; set; }
    public Vector2 LocalPosition { get; set; }
    public Vector2 LocalScale { get; set; }
    public Vector2 WorldPosition => throw new NotImplementedException();
    public float WorldRotation => throw new NotImplementedException();
}

/// <summary>Keeps its object on a bone of a skeleton in the parents (or given).</summary>
public sealed class BoneFollower : Component
{
    public Skeleton? Skeleton { get; set; }
    public string Bone { get; set; } = "";
    public bool FollowRotation { get; set; } = true;
    public bool FollowScale { get; set; }
}
