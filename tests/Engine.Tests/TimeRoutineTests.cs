using System.Collections;

namespace Wickward.Engine.Tests;

public class TimeRoutineTests : TestWorld
{
    class Runner : Component
    {
        public readonly List<string> Notes = [];
        public Routine? Other;
        public bool Open;

        public void Note(string text) => Notes.Add($"{text}@{Time.Frame}");

        public IEnumerator After(object? wait, string name)
        {
            Note(name);
            yield return wait;
            Note(name);
        }

        public IEnumerator Chain()
        {
            yield return After(null, "inside");
            yield return StartRoutine(After(Wait.Seconds(0), "routine"));
            Note("end");
        }

        public IEnumerator StopItself(Func<Routine?> own)
        {
            yield return null;
            own()!.Stop();
            Note("rest of the step");
            yield return null;
            Note("never");
        }

        public IEnumerator CleansUp()
        {
            try { yield return Wait.Seconds(100); }
            finally { Note("clean"); }
        }

        public IEnumerator Fails()
        {
            yield return null;
            throw new InvalidOperationException("on purpose");
        }

        protected internal override void FixedUpdate() => Note("step");
    }

    readonly Runner m_runner;

    public TimeRoutineTests() => m_runner = new SceneObject("runner").Add<Runner>();

    string Notes
    {
        get
        {
            var notes = string.Join(" ", m_runner.Notes.Where(n => !n.StartsWith("step")));
            m_runner.Notes.Clear();
            return notes;
        }
    }

    [Fact]
    public void Each_wait_ends_in_its_frame()
    {
        var cases = new (string Name, Wait? Wait, int Frame)[]
        {
            ("next", null, 1), ("zero", Wait.Seconds(0), 1), ("tenth", Wait.Seconds(0.1f), 6), ("real", Wait.RealSeconds(0.1f), 6),
            ("end", Wait.EndOfFrame, 1), ("step", Wait.NextStep, 1), ("until", Wait.Until(() => Time.Frame >= 4), 4),
        };
        foreach (var (name, wait, _) in cases) m_runner.StartRoutine(m_runner.After(wait, name));
        m_runner.Notes.Clear();
        Frames(8);
        foreach (var (name, _, frame) in cases) Assert.Contains($"{name}@{frame}", m_runner.Notes);
    }

    [Fact]
    public void A_pause_holds_game_time_only()
    {
        m_runner.StartRoutine(m_runner.After(Wait.Seconds(0.1f), "game"));
        m_runner.StartRoutine(m_runner.After(Wait.RealSeconds(0.1f), "real"));
        m_runner.Notes.Clear();
        Time.Scale = 0;
        Frames(10);
        Assert.Equal(["real@6"], m_runner.Notes);
        Time.Scale = 0.5f;
        Frames(12);
        Assert.Equal("real@6 game@22", Notes);
    }

    [Fact]
    public void Routines_run_inside_and_after_each_other_without_losing_a_frame()
    {
        m_runner.StartRoutine(m_runner.Chain());
        Frames(5);
        Assert.Equal("inside@0 inside@1 routine@1 routine@2 end@2", Notes);
    }

    [Fact]
    public void Routines_end_with_their_object_and_not_with_their_component()
    {
        m_runner.StartRoutine(m_runner.After(Wait.Seconds(0.05f), "a"));
        m_runner.Enabled = false;
        Frames(4);
        Assert.Equal("a@0 a@3", Notes);

        var cleaned = m_runner.StartRoutine(m_runner.CleansUp());
        m_runner.Object.SetActive(false);
        Assert.False(cleaned.IsRunning);
        m_runner.StartRoutine(m_runner.After(null, "late"));
        Frames(3);
        Assert.Equal("clean@4", Notes);
        m_runner.Object.SetActive(true);
        Frames(2);
        Assert.Equal("late@7 late@8", Notes);
    }

    [Fact]
    public void A_routine_may_stop_itself_and_one_that_fails_ends_alone()
    {
        Routine? own = null;
        own = m_runner.StartRoutine(m_runner.StopItself(() => own));
        var failed = m_runner.StartRoutine(m_runner.Fails());
        var after = m_runner.StartRoutine(m_runner.After(failed, "after"));
        Frames(4);
        Assert.Equal("after@0 rest of the step@1 after@1", Notes);
        Assert.False(own.IsRunning || failed.IsRunning || after.IsRunning);
        Assert.Contains("runner (Runner) routine", Lines.Single(l => l.Contains("on purpose")));
        ExpectedErrors = 1;
    }
}
