using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The working part of a tween. Reused after its end; a <see cref="Tween"/> that was kept sees by the
/// version that this run no longer belongs to it.
/// </summary>
sealed partial class TweenRun
{
    /// <summary>Seconds that may be missing at the end of a tween because of rounding.</summary>
    const double Tiny = 1e-5;

    public int Version;
    public bool Ended;
    /// <summary>The object that is moved; the tween ends with it.</summary>
    public object? Owner;
    /// <summary>Another object by which <see cref="Tweens.Kill"/> finds the tween.</summary>
    public object? Target;
    public TweenProperty? Property;
    public Action<float>? Setter;
    public Action<TweenRun, float> Motion = TweenMotions.Nothing;
    public Vector4 From, To, Extra;
    public TweenStart Start;
    public TweenPath? Way;
    public Vector2[]? Points;

    public float Seconds, Delay;
    public double Elapsed;
    public int Loops = 1;
    public LoopKind LoopKind;
    public Ease Ease;
    public Func<float, float>? Curve;
    public bool Unscaled, Paused;
    public Action? Started, Updated, Stepped, Completed;

    bool m_begun, m_told;
    int m_loop;

    /// <summary>Seconds of the delay and all loops; an endless tween counts with one loop.</summary>
    public float Length => Delay + Seconds * Math.Max(Loops, 1);
    public bool IsPlaying => !Ended && !Paused && !m_told;
    public bool IsSwinging => !Ended && m_begun && Start == TweenStart.Around;

    public bool Belongs(object target) =>
        ReferenceEquals(Target, target) || ReferenceEquals(Owner, target) ||
        target is SceneObject && (ReferenceEquals((Target as Component)?.Object, target) || ReferenceEquals((Owner as Component)?.Object, target));

    public void Advance(float delta)
    {
        Elapsed += delta;
        MoveTo(Elapsed);
    }

    public void Complete()
    {
        if (Ended) return;
        // An endless pulse ends where it began, or it would grow or shrink with every new one.
        if (Loops < 0) Loops = m_loop + (LoopKind == LoopKind.Yoyo && m_loop % 2 == 0 ? 2 : 1);
        MoveTo(Length);
        End();
    }

    public void End()
    {
        if (Ended) return;
        Ended = true;
        Version++;
    }

    /// <summary>
    /// Ends the tween when its target is destroyed, and tells whether it was. Also done while paused, so that the tween does not
    /// keep a whole level in memory.
    /// </summary>
    public bool EndWithTarget()
    {
        if (Lives(Owner) && Lives(Target)) return false;
        End();
        return true;
    }

    /// <summary>Shows the state at a time since the start of the delay. Parts of a sequence are also moved backwards.</summary>
    void MoveTo(double time)
    {
        if (EndWithTarget()) return;
        time -= Delay;
        if (time < 0)
        {
            if (m_begun) Show(0, 0);
            m_loop = 0;
            return;
        }
        if (!m_begun) Begin();
        var done = Loops >= 0 && time >= Seconds * (double)Loops - Tiny;
        var loop = done ? Math.Max(Loops, 1) - 1 : (int)(time / Seconds);
        while (m_loop < loop && !Ended) NextLoop();
        if (Ended) return;
        m_loop = loop;
        Show(loop, done ? 1 : (float)(time / Seconds - loop));
        Call(Updated);
        if (!done || m_told || Ended) return;
        m_told = true;
        Call(Stepped);
        if (!Ended) Call(Completed);
        if (Inside == null) End();
    }

    void Begin()
    {
        m_begun = true;
        if (Property != null && Start != TweenStart.Given) From = Tweens.RestOf(this) ?? Property.Read(Owner!);
        if (Start == TweenStart.By) To += From;
        // Turns the shorter way round.
        if (Start == TweenStart.Angle) To.X = From.X + MathF.IEEERemainder(To.X - From.X, 360);
        if (Points != null) Way = new TweenPath(new(From.X, From.Y), Points, Extra.X > 0);
        Call(Started);
    }

    void NextLoop()
    {
        if (Inner != null) Show(m_loop, 1);
        m_loop++;
        Call(Stepped);
        if (Inner != null) RestartParts();
    }

    void Show(int loop, float share)
    {
        if (Ended) return;
        if (LoopKind == LoopKind.Yoyo && loop % 2 == 1) share = 1 - share;
        share = Curve != null ? Curve(share) : Easing.At(Ease, share);
        if (LoopKind == LoopKind.Incremental && Motion == TweenMotions.Straight) share += loop;
        try { Motion(this, share); }
        catch (Exception e) { Log.Error(Where, e); }
    }

    void Call(Action? call)
    {
        if (call == null) return;
        try { call(); }
        catch (Exception e) { Log.Error(Where, e); }
    }

    string Where => (Target ?? Owner) switch
    {
        SceneObject o => $"{o.FullPath}: tween",
        Component c => $"{c.Object.FullPath} ({c.GetType().Name}): tween",
        _ => "tween",
    };

    static bool Lives(object? target) => target switch
    {
        SceneObject o => o.IsAlive(),
        Component c => c.IsAlive(),
        _ => true,
    };

    /// <summary>Resets everything for the next tween.</summary>
    public void Clear()
    {
        Owner = Target = null;
        Property = null;
        Setter = null;
        Motion = TweenMotions.Nothing;
        From = To = Extra = default;
        Start = default;
        Way = null;
        Points = null;
        Seconds = Delay = 0;
        Elapsed = 0;
        Loops = 1;
        LoopKind = default;
        Ease = default;
        Curve = null;
        Unscaled = Paused = m_begun = m_told = Ended = false;
        Started = Updated = Stepped = Completed = null;
        m_loop = 0;
        Inside = null;
        Inner = null;
        InsideAt = LastStart = m_position = 0;
    }
}
