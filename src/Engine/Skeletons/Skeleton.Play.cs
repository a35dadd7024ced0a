using System.Numerics;

namespace Wickward.Engine;

/// <summary>Shortcuts to the operations of the <see cref="Engine.Puppet"/>.</summary>
public sealed partial class Skeleton
{
    public TrackEntry Play(string clip, bool loop = false, int track = 0, float? mix = null) => Puppet.Play(clip, loop, track, mix);
    /// <summary>Plays a clip after the current one, at its end (or the end of its loop) plus the delay.</summary>
    public TrackEntry Queue(string clip, bool loop = false, int track = 0, float delay = 0) => Puppet.Queue(clip, loop, track, delay);
    /// <summary>Fades the track out.</summary>
    public void Empty(int track, float mix = .1f) => Puppet.Empty(track, mix);
    /// <summary>Takes everything off the track at once.</summary>
    public void Clear(int track) => Puppet.Clear(track);
    public TrackEntry? Current(int track = 0) => Puppet.Current(track);

    public bool HasClip(string clip) => Puppet.HasClip(clip);
    public float Duration(string clip) => Puppet.Duration(clip);
    /// <summary>Whether the clip is made to be played again and again.</summary>
    public bool Loops(string clip) => Puppet.Loops(clip);
    /// <summary>Seconds of the event in the clip; -1 when it has none.</summary>
    public float EventTime(string clip, string name) => Puppet.EventTime(clip, name);

    /// <summary>Prefix of the clips to prefer, as "class-4" for "class-4/idle"; empty = that of the skins.</summary>
    public string Stance { get => Puppet.Stance; set => Puppet.Stance = value; }
    /// <summary>Puts on one skin, or several mixed, of which later ones win.</summary>
    public void SetSkin(params ReadOnlySpan<string> skins) => Puppet.SetSkin(skins);
    public void SetPartColor(string part, Color color) => Puppet.SetPartColor(part, color);

    public Bone Bone(string name) => Puppet.Bone(name);
    /// <summary>World corners of an area that follows a part ("hit", "blade", "beam"); false when there is none.</summary>
    public bool Area(string name, Span<Vector2> corners) => Puppet.Area(name, corners);

    /// <summary>Raised when an entry of any track begins; see also <see cref="TrackEntry.Started"/>.</summary>
    public new event Action<TrackEntry>? Started { add => Puppet.Started += value; remove => Puppet.Started -= value; }
    /// <summary>Events of all tracks: the entry and the event's name.</summary>
    public event Action<TrackEntry, string>? Event { add => Puppet.Event += value; remove => Puppet.Event -= value; }
    public event Action<TrackEntry>? Completed { add => Puppet.Completed += value; remove => Puppet.Completed -= value; }
    public event Action<TrackEntry>? Interrupted { add => Puppet.Interrupted += value; remove => Puppet.Interrupted -= value; }
    public event Action<TrackEntry>? Ended { add => Puppet.Ended += value; remove => Puppet.Ended -= value; }
    /// <summary>Raised after the clips are applied and before drawing, for code that sets bones.</summary>
    public event Action? Posed { add => Puppet.Posed += value; remove => Puppet.Posed -= value; }
}
