using System.Collections;

namespace Wickward.Engine;

/// <summary>
/// A running routine. Its steps yield null (next frame), a <see cref="Wait"/>, another <see cref="Routine"/>, an
/// <see cref="IEnumerator"/> (runs inside) or an <see cref="AssetHandle"/>.
/// </summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> _steps = new(1);
    object? _waitsFor;
    double _since, _sinceReal;
    long _frame = -1;
    bool _moving;
    List<Routine>? _followers;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        IsRunning = true;
        _steps.Push(steps);
    }

    public Component Owner { get; }
    public bool IsRunning { get; private set; }

    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        Owner.OwnRoutines?.Remove(this);
        // A routine that stops itself is still inside its step: what it cleans up comes when that returns.
        if (!_moving) Clean();
    }

    internal Wait? Moment => _waitsFor as Wait;
    /// <summary>Started on a sleeping object.</summary>
    internal bool IsNew { get; private set; } = true;
    /// <summary>Number of its current wait, so that an older one cannot wake it.</summary>
    internal int Waits { get; private set; }

    /// <summary>Goes on if what it waits for has come; false when it has to wait on.</summary>
    internal bool Check()
    {
        if (_frame == Time.Frame) return false;
        try
        {
            var over = _waitsFor switch
            {
                Wait wait => wait.IsOver(_since, _sinceReal),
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

    /// <summary>Runs to the next wait.</summary>
    internal void Go()
    {
        if (!IsRunning || _moving) return;
        _moving = true;
        IsNew = false;
        _waitsFor = null;
        Waits++;
        try
        {
            while (IsRunning && _waitsFor == null)
            {
                var steps = _steps.Peek();
                if (steps.MoveNext()) Take(steps.Current);
                else
                {
                    _steps.Pop();
                    (steps as IDisposable)?.Dispose();
                    if (_steps.Count == 0) break;
                }
            }
        }
        catch (Exception e)
        {
            _moving = false;
            Fail(e);
            return;
        }
        _moving = false;
        if (!IsRunning) Clean();
        else if (_steps.Count == 0) Finish();
        else Routines.Park(this);
    }

    void Take(object? next)
    {
        if (next is IEnumerator inner)
        {
            _steps.Push(inner);
            return;
        }
        if (next is Routine other)
        {
            if (!other.IsRunning) return;
            (other._followers ??= []).Add(this);
        }
        else if (next is not (null or Wait or AssetHandle))
            throw new InvalidOperationException($"A routine cannot wait for {next.GetType().Name}.");
        _waitsFor = next ?? s_nextFrame;
        _frame = Time.Frame;
        _since = Time.Now;
        _sinceReal = Time.RealNow;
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
        if (_followers == null) return;
        // Who waited for this one goes on at once.
        foreach (var follower in _followers)
            if (follower._waitsFor == this) follower.Go();
    }

    void Clean()
    {
        while (_steps.TryPop(out var steps))
        {
            try { (steps as IDisposable)?.Dispose(); }
            catch (Exception e) { Log.Error($"{Owner} routine", e); }
        }
    }
}
