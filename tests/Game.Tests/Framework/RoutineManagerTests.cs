using System.Collections;

namespace Wickward.Game.Tests;

/// <summary>Routines that outlive whoever started them.</summary>
public sealed class RoutineManagerTests : GameWorld
{
    readonly List<string> m_done = [];

    static RoutineManager Runner => RoutineManager.Singleton;

    IEnumerator Steps(string name, bool fail = false)
    {
        m_done.Add($"{name}1");
        yield return null;
        if (fail) throw new InvalidOperationException("broken");
        m_done.Add($"{name}2");
        yield return null;
        m_done.Add($"{name}3");
    }

    IEnumerator Around(IEnumerator inner)
    {
        yield return inner;
        m_done.Add("around");
    }

    [Fact]
    public void CanBeHeldAndEnded()
    {
        var held = Runner.startRoutine(Steps("held"));
        var ended = Runner.startRoutine(Steps("ended"));
        Assert.Equal((1, 2), (held, ended));
        Runner.startRoutine(Around(Steps("broken", fail: true)));
        Runner.startRoutine(Steps("other"));
        Runner.pauseRoutine(held);
        Runner.stopRoutine(ended);
        Frames(5);
        Assert.Equal(["held1", "ended1", "broken1", "other1", "around", "other2", "other3"], m_done);
        Runner.resumeRoutine(held);
        Frames(5);
        Assert.Equal("held3", m_done[^1]);
        // What broke, and a question for what is long over.
        Runner.pauseRoutine(ended);
        ExpectedErrors = 2;
    }

    [Fact]
    public void CallsComeInTheirTime()
    {
        Runner.delayedCall(-1, () => m_done.Add("now"));
        Runner.delayedCall(0, () => m_done.Add("soon"));
        Assert.Equal(["now"], m_done);
        var pause = ModuleBridge.Pause();
        Runner.delayedCall(0.1f, () => m_done.Add("game"));
        Runner.realTimeDelayCall(0.1f, name => m_done.Add($"{name}"), "real");
        Frames(30);
        Assert.Equal(["now", "soon", "real"], m_done);
        ModuleBridge.UnPause(pause);
        Frames(10);
        Assert.Equal("game", m_done[^1]);
    }
}
