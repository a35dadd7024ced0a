namespace Wickward.Engine.Tests;

public sealed class SignalTests : TestWorld
{
    static Signal<int> s_told = new();

    sealed class Listener : Component
    {
        public readonly List<int> Heard = [];
        protected internal override void Awake() => s_told += Hear;

        void Hear(int value)
        {
            Heard.Add(value);
            if (value < 0) throw new InvalidOperationException("a listener that fails");
        }
    }

    [Fact]
    public void AListenerEndsWithItsComponentAndNobodySilencesTheOthers()
    {
        ExpectedErrors = 2;
        var (first, second) = (new SceneObject("first").Add<Listener>(), new SceneObject("second").Add<Listener>());
        s_told.Raise(-1);
        Scene.Destroy(first.Object);
        Frames();
        s_told.Raise(2);
        Assert.Equal([-1], first.Heard);
        Assert.Equal([-1, 2], second.Heard);
        GameLoop.Reset();
        Assert.False(s_told.IsHeard);
    }
}
