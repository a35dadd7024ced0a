namespace Wickward.Engine;

/// <summary>One system's share of the frame. What fails in it is logged and the frame goes on.</summary>
sealed class LoopPart(Action run)
{
    bool _missing;

    public void Run()
    {
        if (!_missing) _missing = !Try(run);
    }

    /// <summary>False when the system is not built yet.</summary>
    public static bool Try(Action run)
    {
        try { run(); }
        catch (NotImplementedException) { return false; }
        catch (Exception e) { Log.Error(run.Method.DeclaringType?.Name ?? "loop", e); }
        return true;
    }
}
