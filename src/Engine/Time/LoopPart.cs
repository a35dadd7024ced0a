namespace Wickward.Engine;

/// <summary>A system's part of the frame. An error in it is logged and the frame goes on.</summary>
sealed class LoopPart(string name, Action run)
{
    public void Run()
    {
        try { run(); }
        catch (Exception e) { Log.Error(name, e); }
    }
}
