using System.Collections;

namespace Wickward.Engine;

/// <summary>All waiting routines, by the moment of the frame at which they can go on, in the order in which they began to wait.</summary>
static class Routines
{
    static List<(Routine Routine, int Wait)> s_frame = [], s_step = [], s_end = [];

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        (owner.OwnRoutines ??= []).Add(routine);
        if (owner.Object.ActiveInTree) routine.Go();
        return routine;
    }

    /// <summary>Begins the routines that were started while the object was inactive.</summary>
    public static void BeginWaiting(Component owner)
    {
        if (owner.OwnRoutines is not { Count: > 0 } own) return;
        var begin = Scratch<Routine>.Take();
        foreach (var routine in own) if (routine.IsNew) begin.Add(routine);
        foreach (var routine in begin) if (routine.IsNew && owner.Object.ActiveInTree) routine.Go();
        Scratch<Routine>.Give(begin);
    }

    public static void StopAll(Component owner)
    {
        if (owner.OwnRoutines is not { } own) return;
        while (own.Count > 0) own[^1].Stop();
    }

    public static void Park(Routine routine)
    {
        var moment = routine.Moment;
        (moment == Wait.NextStep ? s_step : moment == Wait.EndOfFrame ? s_end : s_frame).Add((routine, routine.Waits));
    }

    /// <summary>Continues routines that wait for the next frame, for seconds, conditions, assets or other routines.</summary>
    public static void Frame() => Run(ref s_frame, always: false);
    public static void Step() => Run(ref s_step, always: true);
    public static void EndOfFrame() => Run(ref s_end, always: true);

    static void Run(ref List<(Routine Routine, int Wait)> waiting, bool always)
    {
        if (waiting.Count == 0) return;
        // Routines that wait again meanwhile go to the new list and are checked next time.
        var now = waiting;
        waiting = Scratch<(Routine, int)>.Take();
        foreach (var (routine, wait) in now)
        {
            if (!routine.IsRunning || routine.Waits != wait) continue;
            if (always) routine.Go();
            else if (!routine.Check()) waiting.Add((routine, wait));
        }
        Scratch<(Routine, int)>.Give(now);
    }

    public static void Reset()
    {
        s_frame.Clear();
        s_step.Clear();
        s_end.Clear();
    }
}
