namespace Wickward.Engine.Tests;

public class SceneLifeTests : TestWorld
{
    static readonly List<string> s_calls = [];

    class Witness : Component
    {
        protected internal override void Awake() => Note("awake");
        protected internal override void OnEnable() => Note("enable");
        protected internal override void Start() => Note("start");
        protected internal override void FixedUpdate() => Note("step");
        protected internal override void Update() => Note("update");
        protected internal override void LateUpdate() => Note("late");
        protected internal override void OnDisable() => Note("disable");
        protected internal override void OnDestroy() => Note("destroy");
        void Note(string what) => s_calls.Add($"{Object.Name} {what}");
    }

    static string Calls()
    {
        var calls = string.Join(", ", s_calls);
        s_calls.Clear();
        return calls;
    }

    public SceneLifeTests() => s_calls.Clear();

    [Fact]
    public void Callbacks_come_in_their_order_from_waking_to_the_end()
    {
        var parent = new SceneObject("a");
        parent.SetActive(false);
        var child = new SceneObject("b", parent);
        parent.Add<Witness>();
        child.Add<Witness>().Enabled = false;
        Assert.Equal("", Calls());

        parent.SetActive(true);
        Assert.Equal("a awake, b awake, a enable", Calls());
        Frames();
        Assert.Equal("a start, a step, a update, a late", Calls());
        child.Get<Witness>()!.Enabled = true;
        Assert.Equal("b enable", Calls());
        Frames();
        Assert.Equal("b start, a step, b step, a update, b update, a late, b late", Calls());

        Scene.Destroy(parent);
        Assert.False(parent.IsAlive() || child.IsAlive() || child.Get<Witness>().IsAlive());
        Assert.Equal(0, Scene.Root.ChildCount);
        Assert.Equal("", Calls());
        Frames();
        Assert.EndsWith("a disable, b disable, a destroy, b destroy", Calls());
        Frames();
        Assert.Equal("", Calls());
    }

    class Shy : Component
    {
        public int Value = 1;
        public SceneObject? Prey;
        protected internal override void Awake() => s_calls.Add($"awake with {Value}");
        protected internal override void Update()
        {
            s_calls.Add($"{Object.Name} update");
            Scene.Destroy(Prey);
            if (Prey != null) new SceneObject("born").Add<Witness>();
            Prey = null;
        }
        protected internal override void OnDestroy() => s_calls.Add($"{Object.Name} destroy{(Scene.TearingDown ? " with all" : "")}");
        void Poke() => s_calls.Add("poke");
        void Hit(float strength) => s_calls.Add($"hit {strength}");
        void Fail(string why) => throw new InvalidOperationException(why);
    }

    [Fact]
    public void A_copy_is_prepared_before_it_wakes()
    {
        Template.Provide("shy", """{"SceneLifeTests.Shy": {"value": 2}}""");
        var copy = Scene.InstantiateInactive("shy");
        copy.Need<Shy>().Value = 3;
        Assert.Equal("", Calls());
        copy.SetActive(true);
        Assert.Equal("awake with 3", Calls());
        Scene.TearDown(copy);
        Assert.Equal("shy destroy with all", Calls());
        Scene.Destroy(Scene.InstantiateInactive("shy"));
        Frames();
        Assert.Equal("", Calls());
    }

    [Fact]
    public void Things_may_come_and_go_while_others_are_called()
    {
        var hunter = new SceneObject("hunter").Add<Shy>();
        var prey = new SceneObject("prey");
        prey.Add<Witness>();
        hunter.Prey = prey;
        s_calls.Clear();
        Frames();
        Assert.Equal("prey start, prey step, hunter update, born awake, born enable, prey update, prey late, born late, prey disable, prey destroy", Calls());
        Frames();
        Assert.Equal("born start, born step, hunter update, born update, born late", Calls());
    }

    [Fact]
    public void Destroying_later_counts_game_seconds()
    {
        var o = new SceneObject("o");
        Scene.Destroy(o, 0.1f);
        Time.Scale = 0;
        Frames(20);
        Time.Scale = 1;
        Frames(5);
        Assert.True(o.IsAlive());
        Frames(1);
        Assert.False(o.IsAlive());
    }

    [Fact]
    public void Messages_reach_private_operations_of_disabled_components()
    {
        var parent = new SceneObject("parent");
        parent.Add<Shy>().Enabled = false;
        var child = new SceneObject("child", parent);
        child.Add<Shy>();
        s_calls.Clear();
        parent.SendMessage("Poke");
        parent.SendMessage("Hit", 2f);
        parent.SendMessage("Nobody listens", 1);
        child.SendMessageUpwards("Poke", "argument that is not taken");
        child.SendMessage("Fail", "on purpose");
        Assert.Equal("poke, hit 2, poke, poke", Calls());
        Assert.Contains("parent/child (Shy) Fail", Lines.Single(l => l.Contains("on purpose")));
        ExpectedErrors = 1;
    }
}
