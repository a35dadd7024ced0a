using Wickward.Engine.Tests;

namespace Wickward.Game.Tests;

/// <summary>The whole game without a window, for one test; <see cref="Session"/> opens it.</summary>
public abstract class GameWorld : TestWorld
{
    protected GameWorld()
    {
        Texts.Language = "en";
        // A test may have ended in the middle of a hit.
        TimeScaleArbiter.ClearAll();
    }
}
