namespace Wickward.Game.Tests;

/// <summary>The whole game without a window, for one test. Errors that the test does not expect make it fail.</summary>
public abstract class GameWorld : IDisposable
{
    readonly Action<string> m_write = Log.Write;

    protected List<string> Lines { get; } = [];
    /// <summary>Errors that the test provokes.</summary>
    protected int ExpectedErrors { get; set; }

    protected GameWorld()
    {
        GameLoop.Reset();
        Log.Reset();
        Log.Write = Lines.Add;
        Texts.Language = "en";
    }

    /// <summary>Starts the game in a scene: a floor, a popup, the home. Screens stand when this returns.</summary>
    protected static void Open(string scene, long seed = 1)
    {
        GameHost.StartHeadless(new WickwardGame(), new StartOptions { Scene = scene, Seed = seed });
        if (Scene.First<GameSceneManager>() == null) return;
        Assert.True(FramesUntil(() => MainModel.readyToCheckInternet), $"'{scene}' does not open");
        Frames(2);
    }

    /// <summary>Lets the game run for some frames of 1/60 s.</summary>
    protected static void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++) GameLoop.Frame(1f / 60f);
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
