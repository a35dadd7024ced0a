using System.Collections;

namespace Wickward.Engine;

/// <summary>
/// Code that runs over several frames. Its steps yield null (next frame), a <see cref="Wait"/>, another <see cref="Routine"/>, an
/// <see cref="IEnumerator"/> (runs inside) or an <see cref="AssetHandle"/>.
/// </summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> m_steps = new(1);
    object? m_waitsFor;
    double m_since, m_sinceReal;
    long m_frame = -1;
    bool m_moving;
    List<Routine>? m_followers;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        IsRunning = true;
        m_steps.Push(steps);
    }

    public Component Owner { get; }
    public bool IsRunning { get; private set; }

    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        Owner.OwnRoutines?.Remove(this);
        // A routine that stops itself is still inside its step and is cleaned up when that returns.
        if (!m_moving) Clean();
    }

    internal Wait? Moment => m_waitsFor as Wait;
    /// <summary>True while the routine has not begun, because its object is inactive.</summary>
    internal bool IsNew { get; private set; } = true;
    /// <summary>Number of the current wait, so that an older one cannot continue the routine.</summary>
    internal int Waits { get; private set; }

    /// <summary>Continues the routine if its wait is over; false when it has to wait on.</summary>
    internal bool Check()
    {
        if (m_frame == Time.Frame) return false;
        try
        {
            var over = m_waitsFor switch
            {
                Wait wait => wait.IsOver(m_since, m_sinceReal),
                Routine routine => !routine.IsRunning,
                AssetHandle asset => asset.IsDone,
                _ => true,
            };
            if (!over) return false;
        }
        catch (Exception e)
        {
            Fail(e);
            return true;
        }
        Go();
        return true;
    }

    /// <summary>Runs the routine to its next wait.</summary>
    internal void Go()
    {
        if (!IsRunning || m_moving) return;
        m_moving = true;
        IsNew = false;
        m_waitsFor = null;
        Waits++;
        try
        {
            while (IsRunning && m_waitsFor == null)
            {
                var steps = m_steps.Peek();
                if (steps.MoveNext()) Take(steps.Current);
                else
                {
                    m_steps.Pop();
                    (steps as IDisposable)?.Dispose();
                    if (m_steps.Count == 0) break;
                }
            }
        }
        catch (Exception e)
        {
            m_moving = false;
            Fail(e);
            return;
        }
        m_moving = false;
        if (!IsRunning) Clean();
        else if (m_steps.Count == 0) Finish();
        else Routines.Park(this);
    }

    void Take(object? next)
    {
        if (next is IEnumerator inner)
        {
            m_steps.Push(inner);
            return;
        }
        if (next is Routine other)
        {
            if (!other.IsRunning) return;
            (other.m_followers ??= []).Add(this);
        }
        else if (next is not (null or Wait or AssetHandle))
            throw new InvalidOperationException($"A routine cannot wait for {next.GetType().Name}.");
        m_waitsFor = next ?? s_nextFrame;
        m_frame = Time.Frame;
        m_since = Time.Now;
        m_sinceReal = Time.RealNow;
    }

    static readonly object s_nextFrame = new();

    void Fail(Exception e)
    {
        Log.Error($"{Owner} routine", e);
        Stop();
    }

    void Finish()
    {
        IsRunning = false;
        Owner.OwnRoutines?.Remove(this);
        if (m_followers == null) return;
        // Routines that waited for this one go on at once.
        foreach (var follower in m_followers)
            if (follower.m_waitsFor == this) follower.Go();
    }

    void Clean()
    {
        while (m_steps.TryPop(out var steps))
        {
            try { (steps as IDisposable)?.Dispose(); }
            catch (Exception e) { Log.Error($"{Owner} routine", e); }
        }
    }
}
