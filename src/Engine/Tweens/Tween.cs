namespace Wickward.Engine;

/// <summary>A value on its way. Ends by itself; ending its target ends it, too. May be kept and asked after its end.</summary>
public sealed class Tween
{
    readonly TweenRun m_run;
    readonly int m_version;

    internal Tween(TweenRun run)
    {
        m_run = run;
        m_version = run.Version;
    }

    /// <summary>Null once it has ended.</summary>
    internal TweenRun? Run => m_run.Version == m_version ? m_run : null;

    /// <summary>Neither ended nor paused.</summary>
    public bool IsPlaying => Run is { IsPlaying: true };

    public Tween SetEase(Ease ease)
    {
        if (Run is { } run) (run.Ease, run.Curve) = (ease, null);
        return this;
    }

    public Tween SetEase(Func<float, float> curve)
    {
        if (Run is { } run) run.Curve = curve;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        if (Run is { } run) run.Delay = Math.Max(seconds, 0);
        return this;
    }

    /// <summary>-1 = for ever.</summary>
    public Tween SetLoops(int times, LoopKind kind = LoopKind.Restart)
    {
        if (Run is not { } run) return this;
        run.Loops = times < 0 ? -1 : Math.Max(times, 1);
        run.LoopKind = kind;
        // Something without length cannot be repeated for ever inside one frame.
        if (times < 0) run.Seconds = Math.Max(run.Seconds, 0.001f);
        return this;
    }

    /// <summary>Runs in real time, also while the game is paused.</summary>
    public Tween SetUnscaled(bool unscaled = true)
    {
        if (Run is { } run) run.Unscaled = unscaled;
        return this;
    }

    /// <summary>For <see cref="Tweens.Kill"/>; the object that is moved by default. Ends with an object or component named here, too.</summary>
    public Tween SetTarget(object target)
    {
        if (Run is { } run) run.Target = target;
        return this;
    }

    /// <summary>After the delay.</summary>
    public Tween OnStart(Action call)
    {
        if (Run is { } run) run.Started += call;
        return this;
    }

    /// <summary>Each time the value was set.</summary>
    public Tween OnUpdate(Action call)
    {
        if (Run is { } run) run.Updated += call;
        return this;
    }

    /// <summary>At the end of every loop.</summary>
    public Tween OnStep(Action call)
    {
        if (Run is { } run) run.Stepped += call;
        return this;
    }

    public Tween OnComplete(Action call)
    {
        if (Run is { } run) run.Completed += call;
        return this;
    }

    /// <summary>Ends without a call back; everything stays where it is.</summary>
    public void Kill() => Run?.End();

    /// <summary>Jumps to the end and calls back. An endless tween goes to the end of its loop.</summary>
    public void Complete() => Run?.Complete();

    public void Pause()
    {
        if (Run is { } run) run.Paused = true;
    }

    public void Resume()
    {
        if (Run is { } run) run.Paused = false;
    }
}
