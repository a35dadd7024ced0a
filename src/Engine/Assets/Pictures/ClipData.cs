namespace Wickward.Engine;

/// <summary>A movement of a puppet: poses in time. How a figure travels to a row is told by that row's ease.</summary>
public sealed class ClipData
{
    public string Name { get; internal set; } = "";
    public float Duration { get; internal set; }
    public bool Loop { get; internal set; }
    /// <summary>Seconds to blend in from whatever played before.</summary>
    public float Mix { get; internal set; }
    /// <summary>Speed in units per second at which the feet do not slide; 0 when the clip does not walk.</summary>
    public float Pace { get; internal set; }
    public float[] Times { get; internal set; } = [];
    public ClipEase[] Eases { get; internal set; } = [];
    /// <summary>The parts that the clip moves; all others stay at rest.</summary>
    public ClipTrack[] Tracks { get; internal set; } = [];
    public ClipEvent[] Events { get; internal set; } = [];
    /// <summary>Values for playing, worked out once for each clip.</summary>
    internal ClipReader Reader => field ??= new ClipReader(this);

    /// <summary>Seconds of the first event of that name; -1 when there is none.</summary>
    public float EventTime(string name)
    {
        foreach (var e in Events) if (e.Name == name) return e.Time;
        return -1;
    }
}

/// <summary>What one part does in a clip.</summary>
public sealed class ClipTrack
{
    public int Part { get; internal set; }
    /// <summary>
    /// True when the values tell where a foot or hand stands, seen from the figure's origin (x, y and its turn), and both joints
    /// above follow. A clip places such a part in all its rows or in none.
    /// </summary>
    public bool Placed { get; internal set; }
    /// <summary>The part reads the clip that many seconds late.</summary>
    public float Lag { get; internal set; }
    /// <summary>Five values for each row: turn in degrees (clockwise), x, y, scale x, scale y; placed: x, y, turn and two unused.</summary>
    public float[] Values { get; internal set; } = [];
}

public record struct ClipEvent(float Time, string Name);

/// <summary>How a figure travels to a row.</summary>
public enum ClipEase : byte { Flow, Line, In, Out, Soft, Over, Hold }
