namespace Wickward.Engine.Tests;

public class TimeLoopTests : TestWorld
{
    class Counter : Component
    {
        public int Steps, Updates;
        public bool Fail;
        public double Value;

        protected internal override void FixedUpdate()
        {
            Steps++;
            if (Fail) throw new InvalidOperationException("step on purpose");
        }

        protected internal override void Update()
        {
            Updates++;
            Value += Chance.Value * Time.Delta;
            if (Fail) throw new InvalidOperationException("update on purpose");
        }
    }

    [Theory]
    [InlineData(1f / 60, 1, 60, 60)]
    [InlineData(1f / 144, 1, 144, 60)]
    [InlineData(1f / 30, 1, 30, 60)]
    [InlineData(1f / 60, 0.3f, 60, 18)]
    [InlineData(1f / 60, 0, 60, 0)]
    [InlineData(0.5f, 1, 2, 10)] // too slow: what does not fit is dropped
    public void Steps_follow_game_time(float seconds, float scale, int frames, int steps)
    {
        var counter = new SceneObject().Add<Counter>();
        Time.Scale = scale;
        Frames(frames, seconds);
        Assert.Equal((frames, steps), (counter.Updates, counter.Steps));
    }

    [Fact]
    public void A_failing_callback_is_told_and_ends_only_itself()
    {
        var first = new SceneObject("first").Add<Counter>();
        var second = new SceneObject("second").Add<Counter>();
        first.Fail = true;
        Frames(2);
        Assert.Equal((2, 2), (first.Updates, second.Updates));
        Assert.Equal(2, second.Steps);
        Assert.Contains(Lines, l => l.Contains("first (Counter) Update") && l.Contains("update on purpose"));
        ExpectedErrors = 4;
    }

    [Fact]
    public void The_same_seed_gives_the_same_run()
    {
        double Run(long seed)
        {
            GameLoop.Reset();
            Chance.Seed(seed);
            var counter = new SceneObject().Add<Counter>();
            Frames(100);
            return counter.Value;
        }
        Assert.Equal(Run(5), Run(5));
        Assert.NotEqual(Run(5), Run(6));
    }
}
