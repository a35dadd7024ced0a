namespace Wickward.Engine;

/// <summary>
/// Tweens one after the other or together. Is itself a tween, see <see cref="AsTween"/>: an ease, loops or a delay set
/// there count for the whole. Starts by itself in the next frame.
/// </summary>
public sealed class Sequence
{
    internal Sequence(TweenRun run) => AsTween = new Tween(run);

    public Tween AsTween { get; }

    /// <summary>After all that was added so far.</summary>
    public Sequence Append(Tween tween) => Insert(AsTween.Run?.Seconds ?? 0, tween);

    /// <summary>Together with what was added last.</summary>
    public Sequence Join(Tween tween) => Insert(AsTween.Run?.LastStart ?? 0, tween);

    public Sequence Insert(float at, Tween tween)
    {
        if (AsTween.Run is { } run && tween.Run is { Inside: null } part && part != run) run.AddPart(part, at);
        return this;
    }

    /// <summary>Waits, after all that was added so far.</summary>
    public Sequence Interval(float seconds)
    {
        if (AsTween.Run is not { } run) return this;
        run.LastStart = run.Seconds;
        run.Seconds += seconds;
        return this;
    }

    /// <summary>Calls back when all that was added so far is over, once in every loop.</summary>
    public Sequence Call(Action call) => Append(Tweens.After(0, call));
}
