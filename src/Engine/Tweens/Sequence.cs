namespace Wickward.Engine;

/// <summary>
/// Plays tweens one after the other or together. The whole is a tween, too, see <see cref="AsTween"/>: an ease, loops or a delay set
/// there apply to all of it. Starts by itself in the next frame.
/// </summary>
public sealed class Sequence
{
    internal Sequence(TweenRun run) => AsTween = new Tween(run);

    public Tween AsTween { get; }

    /// <summary>Adds a tween after all that was added so far.</summary>
    public Sequence Append(Tween tween) => Insert(AsTween.Run?.Seconds ?? 0, tween);

    /// <summary>Adds a tween that begins together with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(AsTween.Run?.LastStart ?? 0, tween);

    public Sequence Insert(float at, Tween tween)
    {
        if (AsTween.Run is { } run && tween.Run is { Inside: null } part && part != run) run.AddPart(part, at);
        return this;
    }

    /// <summary>Adds a pause after all that was added so far.</summary>
    public Sequence Interval(float seconds)
    {
        if (AsTween.Run is not { } run) return this;
        run.LastStart = run.Seconds;
        run.Seconds += seconds;
        return this;
    }

    /// <summary>Adds a call after all that was added so far, made once in every loop.</summary>
    public Sequence Call(Action call) => Append(Tweens.After(0, call));
}
