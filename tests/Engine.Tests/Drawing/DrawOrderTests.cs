using System.Numerics;

namespace Wickward.Engine.Tests;

public sealed class DrawOrderTests : TestWorld
{
    static readonly List<string> s_drawn = [];

    sealed class Mark : Renderer
    {
        public override (Vector2 Min, Vector2 Max) Bounds => Object.Name != "lost" ? (Object.Position, Object.Position) : throw new InvalidOperationException("on purpose");
        protected internal override void Draw(Canvas canvas)
        {
            s_drawn.Add(Object.Name);
            if (Object.Name == "broken") throw new InvalidOperationException("on purpose");
        }
    }

    static SceneObject Put(string name, int order = 0, SceneObject? parent = null, float x = 0)
    {
        var o = new SceneObject(name, parent) { Position = new(x, 0) };
        o.Add<Mark>().Order = order;
        return o;
    }

    static string Drawn()
    {
        s_drawn.Clear();
        Frames();
        var canvas = new Canvas();
        canvas.Begin(Camera.Window);
        WorldPainter.Draw(canvas);
        return string.Join(' ', s_drawn);
    }

    [Fact]
    public void OrderThenTreeAndGroupsAsOne()
    {
        Put("front", 5);
        var hero = Put("hero");
        Put("arm", 2, hero);
        Put("cape", -1, hero);
        Put("wall");
        Put("far away", x: 500);
        Assert.Equal("cape hero wall arm front", Drawn());

        hero.Add<SortingGroup>().Order = 1;
        Assert.Equal("wall cape hero arm front", Drawn());

        // Moved in the tree, drawn there.
        hero.Get<SortingGroup>()!.Order = 0;
        hero.SiblingIndex = 99;
        Assert.Equal("wall cape hero arm front", Drawn());
        hero.SiblingIndex = 0;
        Assert.Equal("cape hero arm wall front", Drawn());
    }

    [Fact]
    public void ABrokenPictureIsToldOnceAndHidesNobody()
    {
        Put("lost");
        Put("broken");
        Put("other");
        Assert.Equal("broken other", Drawn());
        Drawn();
        ExpectedErrors = 2;
    }
}
