namespace Wickward.Engine;

/// <summary>A moment, time or condition that a routine can wait for.</summary>
public abstract class Wait
{
    // PERF: most waits use the same few lengths, so these are made once.
    static readonly Dictionary<(float, bool), Wait> s_known = [];

    /// <summary>A wait in game seconds; 0 lasts until the next frame.</summary>
    public static Wait Seconds(float seconds) => Known(seconds, real: false);

    /// <summary>A wait in real seconds, which pass also while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => Known(seconds, real: true);

    public static Wait NextStep { get; } = new Moment();
    public static Wait EndOfFrame { get; } = new Moment();

    public static Wait Until(Func<bool> condition) => new Condition(condition, true);
    public static Wait While(Func<bool> condition) => new Condition(condition, false);

    static Wait Known(float seconds, bool real)
    {
        if (s_known.TryGetValue((seconds, real), out var wait)) return wait;
        wait = new Span(seconds, real);
        if (s_known.Count < 1000) s_known[(seconds, real)] = wait;
        return wait;
    }

    /// <summary>Whether the wait has ended; checked each frame, from the next one on.</summary>
    internal virtual bool IsOver(double since, double sinceReal) => true;

    sealed class Moment : Wait;

    sealed class Span(float seconds, bool real) : Wait
    {
        // A wait of 0.1 s ends after 6 frames of 1/60 s, whatever the rounding says.
        const double Tolerance = 1e-5;
        internal override bool IsOver(double since, double sinceReal) =>
            (real ? Time.RealNow - sinceReal : Time.Now - since) >= seconds - Tolerance;
    }

    sealed class Condition(Func<bool> condition, bool awaited) : Wait
    {
        internal override bool IsOver(double since, double sinceReal) => condition() == awaited;
    }
}
