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
}
