using System.Numerics;

namespace Wickward.Engine;

/// <summary>The kinds of movement between the start and the end of a tween.</summary>
static class TweenMotions
{
    /// <summary>Goes straight from the first value to the last.</summary>
    public static readonly Action<TweenRun, float> Straight = static (run, share) =>
    {
        var value = Vector4.Lerp(run.From, run.To, share);
        if (run.Setter != null) run.Setter(value.X);
        else run.Property!.Write(run.Owner!, value);
    };

    /// <summary>Goes straight with arcs on the way. Extra.X = height, Extra.Y = number of arcs.</summary>
    public static readonly Action<TweenRun, float> Hops = static (run, share) =>
    {
        var value = Vector4.Lerp(run.From, run.To, share);
        var at = share * run.Extra.Y;
        at -= MathF.Floor(at);
        value.Y += run.Extra.X * 4 * at * (1 - at);
        run.Property!.Write(run.Owner!, value);
    };

    /// <summary>
    /// Swings to both sides of the first value, less each time. To = the first swing, Extra.X = number of swings, Extra.Y = share
    /// of the way back.
    /// </summary>
    public static readonly Action<TweenRun, float> Punch = static (run, share) =>
        run.Property!.Write(run.Owner!, run.From + run.To * Swinging(run, share, static (r, i) => i % 2 == 0 ? 1 : -r.Extra.Y));

    /// <summary>Jerks into changing directions, less each time. Extra = number, strength, first direction, seed.</summary>
    public static readonly Action<TweenRun, float> Shake = static (run, share) =>
    {
        var x = Swinging(run, share, static (r, i) => MathF.Cos(Direction(r, i)));
        var y = Swinging(run, share, static (r, i) => MathF.Sin(Direction(r, i)));
        run.Property!.Write(run.Owner!, run.From + new Vector4(x, y, 0, 0) * run.Extra.Y);
    };

    /// <summary>Direction of a swing, roughly opposite to the one before, so that a shake never lingers on one side.</summary>
    static float Direction(TweenRun run, int swing)
    {
        var chance = MathF.Sin((swing + 1) * 12.9898f + run.Extra.W) * 43758.547f;
        return run.Extra.Z + swing * MathF.PI + (chance - MathF.Floor(chance) - .5f) * 1.6f;
    }

    static float Swinging(TweenRun run, float share, Func<TweenRun, int, float> side)
    {
        var count = (int)run.Extra.X;
        var at = Math.Clamp(share, 0, 1) * count;
        var swing = Math.Min((int)at, count - 1);
        var from = swing == 0 ? 0 : side(run, swing - 1) * (1 - (swing - 1f) / (count - 1));
        var to = swing == count - 1 ? 0 : side(run, swing) * (1 - (float)swing / (count - 1));
        var way = at - swing;
        return from + (to - from) * way * way * (3 - 2 * way);
    }

    /// <summary>Moves along points at an even speed.</summary>
    public static readonly Action<TweenRun, float> Path = static (run, share) => run.Property!.Write(run.Owner!, new(run.Way!.At(share), 0, 0));

    /// <summary>Plays the parts of a sequence.</summary>
    public static readonly Action<TweenRun, float> Parts = static (run, share) => run.PlayParts(Math.Clamp(share, 0, 1) * run.Seconds);

    /// <summary>Moves nothing, for tweens that only wait.</summary>
    public static readonly Action<TweenRun, float> Nothing = static (_, _) => { };
}
