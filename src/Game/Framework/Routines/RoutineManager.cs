using System.Collections;
using System.Globalization;

namespace Wickward.Game;

/// <summary>
/// Runs routines that must outlive the object that starts them, such as the change from one screen to the next. Each has a number by which
/// it can be paused and stopped between two steps.
/// </summary>
public sealed class RoutineManager : Component
{
    static Dictionary<string, RoutineTask> mRoutines = [];

    long m_curId;

    public static RoutineManager Singleton => Lasting.Get<RoutineManager>();

    protected override void Awake() => mRoutines = [];

    /// <summary>Starts a routine, whose first part runs within this call, and returns its number; -1 when this object is switched off.</summary>
    public long startRoutine(IEnumerator co) => Begin(co, out var task) == null ? -1 : task!.Id;

    /// <summary>Starts a routine and returns it, for routines that wait for its end.</summary>
    public Routine? startRoutineWaitable(IEnumerator co) => Begin(co, out _);

    public void stopRoutine(long id)
    {
        if (mRoutines.Remove(Key(id), out var task)) task.Running = false;
    }

    public void pauseRoutine(long id) => SetPaused(id, true);
    public void resumeRoutine(long id) => SetPaused(id, false);

    /// <summary>Calls back after so many seconds of game time. 0 is in a later frame, less than 0 at once.</summary>
    public long delayedCall(float delay, Action? callback) => startRoutine(Later(delay, real: false, callback));
    public long delayedCall(float delay, Action<object?>? callback, object? param) => startRoutine(Later(delay, real: false, callback == null ? null : () => callback(param)));
    /// <summary>Calls back after so many seconds of real time, also while the game is paused.</summary>
    public long realTimeDelayCall(float delay, Action? callback) => startRoutine(Later(delay, real: true, callback));
    public long realTimeDelayCall(float delay, Action<object?>? callback, object? param) => startRoutine(Later(delay, real: true, callback == null ? null : () => callback(param)));

    public long newId() => ++m_curId;

    Routine? Begin(IEnumerator co, out RoutineTask? task)
    {
        task = null;
        if (!Object.ActiveSelf) return null;
        task = new RoutineTask(newId());
        mRoutines[Key(task.Id)] = task;
        return StartRoutine(routineWrapper(task, co));
    }

    /// <summary>Runs inner routines itself. When one fails, the outer one goes on after it, so that a mask still lifts.</summary>
    static IEnumerator routineWrapper(RoutineTask task, IEnumerator? co)
    {
        var steps = new Stack<IEnumerator>();
        if (co != null) steps.Push(co);
        try
        {
            while (task.Running && steps.Count > 0)
            {
                if (task.Paused) yield return null;
                else if (!Goes(steps.Peek())) steps.Pop();
                else if (steps.Peek().Current is IEnumerator inner) steps.Push(inner);
                else yield return steps.Peek().Current;
            }
        }
        finally
        {
            task.Running = false;
            mRoutines.Remove(Key(task.Id));
        }
    }

    static bool Goes(IEnumerator steps)
    {
        try { return steps.MoveNext(); }
        catch (Exception e)
        {
            Log.Error("routine", e);
            return false;
        }
    }

    static IEnumerator Later(float delay, bool real, Action? callback)
    {
        if (delay >= 0) yield return real ? Wait.RealSeconds(delay) : Wait.Seconds(delay);
        callback?.Invoke();
    }

    static void SetPaused(long id, bool paused)
    {
        if (mRoutines.TryGetValue(Key(id), out var task)) task.Paused = paused;
        else Log.Error($"routine: {Key(id)} is not exist!");
    }

    static string Key(long id) => id.ToString(CultureInfo.InvariantCulture);

    protected override void OnDestroy()
    {
        foreach (var task in mRoutines.Values) task.Running = false;
        mRoutines.Clear();
    }
}
