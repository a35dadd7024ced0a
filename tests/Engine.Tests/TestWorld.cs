namespace Wickward.Engine.Tests;

/// <summary>
/// An empty world for one test: derive from it. The engine is one for the whole process, so tests run one after the other.
/// Errors that a test does not expect make it fail. Make objects in the constructor: fields are filled before the world is emptied.
/// </summary>
public abstract class TestWorld : IDisposable
{
    readonly Action<string> m_write = Log.Write;

    protected List<string> Lines { get; } = [];

    protected TestWorld()
    {
        GameLoop.Reset();
        Log.Reset();
        Chance.Seed(1);
        Log.Write = Lines.Add;
    }

    /// <summary>Errors that the test provokes.</summary>
    protected int ExpectedErrors { get; set; }

    /// <summary>Lets the game run for some frames of 1/60 s.</summary>
    protected static void Frames(int count = 1, float seconds = 1f / 60f)
    {
        for (var i = 0; i < count; i++) GameLoop.Frame(seconds);
    }

    /// <summary>Runs frames until the condition holds; false when it takes longer than so many frames.</summary>
    protected static bool FramesUntil(Func<bool> condition, int most = 600)
    {
        for (var i = 0; i < most && !condition(); i++) GameLoop.Frame(1f / 60f);
        return condition();
    }

    public virtual void Dispose()
    {
        var errors = Log.Errors;
        GameLoop.Reset();
        Log.Write = m_write;
        Log.Reset();
        if (errors != ExpectedErrors) Assert.Fail($"{errors} errors instead of {ExpectedErrors}:\n{string.Join('\n', Lines)}");
        GC.SuppressFinalize(this);
    }
}
