namespace Wickward.Engine.Tests;

/// <summary>Tweens on plain values, driven by hand in steps that floats hold exactly.</summary>
public sealed class TweenTests : TestWorld
{
    readonly List<string> m_log = [];
    float m_value = -1;

    Tween Start(float from, float to, float seconds, string name = "t")
    {
        var tween = Tweens.Value(from, to, seconds, v => m_value = v).SetEase(Ease.Linear);
        return tween.OnStart(() => m_log.Add($"{name} start")).OnStep(() => m_log.Add($"{name} step")).OnComplete(() => m_log.Add($"{name} complete"));
    }

    static void Run(float seconds, float scale = 1)
    {
        for (var i = 0; i < seconds * 8; i++) Tweens.Advance(scale / 8, 1f / 8);
    }

    string Heard
    {
        get
        {
            var text = string.Join(", ", m_log);
            m_log.Clear();
            return text;
        }
    }

    [Fact]
    public void Kill_stays_and_is_silent_while_complete_jumps_and_calls_back()
    {
        var killed = Start(0, 8, 1, "killed");
        Run(.5f);
        killed.Kill();
        killed.Complete();
        Run(1);
        Assert.Equal((4, "killed start", false), (m_value, Heard, killed.IsPlaying));

        var completed = Start(0, 8, 1, "completed").SetLoops(3, LoopKind.Yoyo).SetDelay(5);
        completed.Complete();
        Assert.Equal((8, "completed start, completed step, completed step, completed step, completed complete"), (m_value, Heard));

        // A handle that was kept never reaches the tween that uses its place now.
        var next = Start(0, 1, 1);
        Run(.125f);
        killed.Kill();
        completed.Kill();
        Assert.True(next.IsPlaying);
    }

    [Theory]
    [InlineData(LoopKind.Restart, 1.25f, 2)]
    [InlineData(LoopKind.Yoyo, 1.25f, 6)]
    [InlineData(LoopKind.Yoyo, 2, 0)]
    [InlineData(LoopKind.Incremental, 1.25f, 10)]
    [InlineData(LoopKind.Incremental, 3, 16)]
    public void Loops(LoopKind kind, float seconds, float expected)
    {
        Start(0, 8, 1).SetLoops(2, kind);
        Run(seconds);
        Assert.Equal(expected, m_value);
    }

    [Fact]
    public void Pause_of_the_game_stops_scaled_tweens_only()
    {
        var scaled = Start(0, 8, 1, "scaled");
        Start(0, 8, 1, "unscaled").SetUnscaled();
        Run(1, scale: 0);
        Assert.Equal("unscaled start, unscaled step, unscaled complete", Heard);
        Assert.True(scaled.IsPlaying);
    }

    [Fact]
    public void Sequence_runs_in_order_and_forwards_again_in_every_loop()
    {
        var sequence = Tweens.Sequence().Append(Start(0, 8, 1, "a")).Interval(.5f).Append(Start(8, 16, .5f, "b")).Call(() => m_log.Add("call"));
        sequence.AsTween.SetLoops(2).OnComplete(() => m_log.Add("end"));
        Run(.5f);
        Assert.Equal(4, m_value);
        Run(.75f);
        Assert.Equal((8, "a start, a step, a complete"), (m_value, Heard));
        Run(.5f);
        Assert.Equal(12, m_value);
        Run(.5f);
        Assert.Equal((2, "b start, b step, b complete, call"), (m_value, Heard));
        // One long frame still passes everything in order.
        Tweens.Advance(10, 10);
        Assert.Equal((16, "a step, a complete, b step, b complete, call, end"), (m_value, Heard));
    }

    [Fact]
    public void Sequence_goes_back_and_forth_under_one_ease()
    {
        var sequence = Tweens.Sequence().Append(Start(0, 8, 1, "a")).Append(Start(8, 16, 1, "b"));
        sequence.AsTween.SetLoops(-1, LoopKind.Yoyo).SetEase(Ease.InQuad);
        Run(1);
        Assert.Equal(4, m_value);
        Run(2);
        Assert.Equal(4, m_value);
        Run(2);
        Assert.Equal(4, m_value);
    }

    [Fact]
    public void Fault_in_a_callback_ends_only_that_call_and_killing_a_target_reaches_into_sequences()
    {
        ExpectedErrors = 1;
        var target = new object();
        Start(0, 8, 1).SetTarget(target).OnStart(() => throw new InvalidOperationException("meant"));
        Tweens.Sequence().Append(Start(0, 1, 1, "part").SetTarget(target)).Call(() => m_log.Add("call"));
        Run(.5f);
        Assert.Equal("t start, part start", Heard);
        Tweens.Kill(target);
        Run(1);
        Assert.Equal("call", Heard);
    }

    [Fact]
    public void Ends_quietly_with_its_object_and_a_second_punch_keeps_no_bend()
    {
        var o = new SceneObject("box", Scene.Root);
        o.PunchScale(new(1, 1), 1);
        Run(.125f);
        Assert.NotEqual(1, o.LocalScale.X);
        o.PunchScale(new(1, 1), 1);
        Run(2);
        Assert.Equal(System.Numerics.Vector2.One, o.LocalScale);

        o.Move(new(8, 0), 1).SetEase(Ease.Linear).OnComplete(() => m_log.Add("complete"));
        var later = Tweens.After(1, () => m_log.Add("later")).SetTarget(o);
        var resting = o.Scale(2, 1);
        resting.Pause();
        Run(.5f);
        Assert.Equal(4, o.Position.X);
        Scene.Destroy(o);
        Run(1);
        Assert.Null(resting.Run);
        Assert.Equal((4, "", false), (o.Position.X, Heard, later.IsPlaying));
    }
}
