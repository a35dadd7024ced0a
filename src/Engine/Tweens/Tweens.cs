using System.Numerics;

namespace Wickward.Engine;

/// <summary>Starts and moves all tweens. Those of an object's property begin at its value when the tween starts.</summary>
public static partial class Tweens
{
    static readonly List<TweenRun> s_running = [];
    static readonly List<TweenRun> s_ended = [];
    static readonly Stack<TweenRun> s_free = [];

    public static Sequence Sequence()
    {
        var run = Take(0);
        run.Inner = [];
        run.Motion = TweenMotions.Parts;
        run.Ease = Ease.Linear;
        return new Sequence(run);
    }

    public static Tween Value(float from, float to, float seconds, Action<float> set)
    {
        var run = Take(seconds);
        run.Motion = TweenMotions.Straight;
        run.Start = TweenStart.Given;
        run.From.X = from;
        run.To.X = to;
        run.Setter = set;
        return new Tween(run);
    }

    /// <summary>Makes a call after game seconds.</summary>
    public static Tween After(float seconds, Action call) => new Tween(Take(seconds)).OnComplete(call);

    /// <summary>Ends all tweens of the target: an object with its components, one component, or what SetTarget named.</summary>
    public static void Kill(object target, bool complete = false) => Kill(s_running, target, complete);

    static void Kill(List<TweenRun> runs, object target, bool complete)
    {
        // Calls may start new tweens, which must not be ended.
        var count = runs.Count;
        for (var i = 0; i < count && i < runs.Count; i++)
        {
            var run = runs[i];
            if (run.Ended) continue;
            if (!run.Belongs(target))
            {
                if (run.Inner != null) Kill(run.Inner, target, complete);
            }
            else if (complete) run.Complete();
            else run.End();
        }
    }

    public static float Evaluate(Ease ease, float t) => Easing.At(ease, t);

    internal static void Advance(float delta, float realDelta)
    {
        // Tweens that are started by calls meanwhile begin in the next frame.
        var count = s_running.Count;
        for (var i = 0; i < count && i < s_running.Count; i++)
        {
            var run = s_running[i];
            if (run.Ended || run.Inside != null) continue;
            var passed = run.Paused ? 0 : run.Unscaled ? realDelta : delta;
            if (passed > 0) run.Advance(passed);
            else run.EndWithTarget();
        }
        var kept = 0;
        for (var i = 0; i < s_running.Count; i++)
        {
            var run = s_running[i];
            if (run.Inside != null) continue;
            if (run.Ended) s_ended.Add(run);
            else s_running[kept++] = run;
        }
        s_running.RemoveRange(kept, s_running.Count - kept);
        foreach (var run in s_ended) Free(run);
        s_ended.Clear();
    }

    internal static void Reset()
    {
        foreach (var run in s_running) run.End();
        s_running.Clear();
    }

    static TweenRun Take(float seconds)
    {
        if (!s_free.TryPop(out var run)) run = new TweenRun();
        run.Seconds = Math.Max(seconds, 0);
        s_running.Add(run);
        return run;
    }

    static void Free(TweenRun run)
    {
        if (run.Inner != null)
        {
            foreach (var part in run.Inner)
            {
                part.End();
                Free(part);
            }
        }
        run.Clear();
        s_free.Push(run);
    }

    static Tween Start(object owner, TweenProperty property, Vector4 to, float seconds, TweenStart start = TweenStart.To)
    {
        var run = Take(seconds);
        run.Owner = owner;
        run.Property = property;
        run.Motion = TweenMotions.Straight;
        run.Start = start;
        run.To = to;
        return new Tween(run);
    }

    /// <summary>Rest value of an object that still swings from an earlier punch or shake, so that the next one does not take a bent value as its rest.</summary>
    internal static Vector4? RestOf(TweenRun run)
    {
        if (run.Start != TweenStart.Around) return null;
        foreach (var other in s_running)
            if (other != run && other.IsSwinging && other.Owner == run.Owner && other.Property == run.Property) return other.From;
        return null;
    }
}
