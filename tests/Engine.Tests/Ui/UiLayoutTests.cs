using System.Numerics;

namespace Wickward.Engine.Tests;

public class UiLayoutTests : UiWorld
{
    [Theory]
    //          anchors          pivot     place     size       on a canvas of 1920 x 1080
    [InlineData(.5, .5, .5, .5, .5, .5, 0, 0, 100, 50, "-50 -25 100 50")]
    [InlineData(0, 0, 0, 0, 0, 0, 10, 20, 100, 50, "-950 -520 100 50")]
    [InlineData(1, 1, 1, 1, 1, 1, -10, -20, 100, 50, "850 470 100 50")]
    [InlineData(0, 0, 1, 1, .5, .5, 0, 0, -40, -80, "-940 -500 1880 1000")]
    [InlineData(0, 1, 1, 1, .5, 1, 0, 0, 0, 90, "-960 450 1920 90")]
    [InlineData(.25, 0, .75, .5, 0, 0, 5, 0, 0, 0, "-475 -540 960 540")]
    public void Anchors_pivot_and_size_make_the_place(
        double ax, double ay, double bx, double by, double px, double py, float x, float y, float w, float h, string place)
    {
        var rect = Box("box", Canvas, x, y, w, h).Get<UiRect>()!;
        rect.AnchorMin = new((float)ax, (float)ay);
        rect.AnchorMax = new((float)bx, (float)by);
        rect.Pivot = new((float)px, (float)py);
        Assert.Equal(place, Place(rect.Object));
        Assert.Equal(new Vector2(x, y), rect.Anchored);
    }

    [Theory]
    [InlineData(1920, 1080, 1, "860 440")]
    [InlineData(3840, 1080, 1, "1820 440")]
    [InlineData(400, 300, 400 / 1920f, "860 620")]
    public void The_canvas_grows_on_one_axis_and_corners_stay_corners(int width, int height, float scale, string corner)
    {
        var inner = Box("inner", Box("outer", Canvas), 0, 0, 10, 10);
        var outer = inner.Parent!.Get<UiRect>()!;
        outer.Anchor = Vector2.One;
        outer.Anchored = new(-50);
        Frames();
        UiCanvas.Window = new(width, height);
        Frames();
        Assert.Equal((scale, $"{corner} 100 100"), (UiCanvas.Scale, Place(outer.Object)));
        Assert.Equal(outer.CanvasPosition, inner.Get<UiRect>()!.CanvasPosition);
    }

    [Fact]
    public void A_screen_that_was_off_while_the_window_changed_fits_it_when_it_comes_back()
    {
        var screen = NewCanvas("screen", 1);
        var corner = Box("corner", screen);
        corner.Get<UiRect>()!.Anchor = Vector2.One;
        Frames();
        screen.Get<UiCanvas>()!.Enabled = false;
        UiCanvas.Window = new(3840, 1080);
        Frames();
        screen.Get<UiCanvas>()!.Enabled = true;
        Frames();
        Assert.Equal("1870 490 100 100", Place(corner));
    }

    [Theory]
    // Three children of 100 x 40, 60 x 80 and 20 x 20 in a box of 400 x 200 around the middle.
    [InlineData("row", "-100 -20 100 40, 10 -40 60 80, 80 -10 20 20")]
    [InlineData("row left top", "-200 60 100 40, -90 20 60 80, -20 80 20 20")]
    [InlineData("row reverse", "0 -20 100 40, -70 -40 60 80, -100 -10 20 20")]
    [InlineData("row stretch", "-200 -100 166.7 200, -23.3 -100 126.7 200, 113.3 -100 86.7 200")]
    [InlineData("row flexible", "-200 -20 300 40, 110 -40 60 80, 180 -10 20 20")]
    [InlineData("column", "-50 40 100 40, -30 -50 60 80, -10 -80 20 20")]
    [InlineData("column hidden", "-50 -5 100 40, -10 -35 20 20")]
    [InlineData("grid", "-105 5 100 50, 5 5 100 50, -105 -55 100 50")]
    [InlineData("row fit", "-100 -40 100 40, 10 -40 60 80, 80 -40 20 20")]
    public void Rows_columns_and_grids(string kind, string places)
    {
        var box = Box("box", Canvas, 0, 0, 400, 200);
        SceneObject[] children = [Box("a", box, 7, 7, 100, 40), Box("b", box, 7, 7, 60, 80), Box("c", box, 7, 7, 20, 20)];
        Frames();
        var layout = box.Add<UiLayout>();
        layout.Spacing = new(10);
        layout.Kind = kind.StartsWith("row") ? LayoutKind.Row : kind.StartsWith("column") ? LayoutKind.Column : LayoutKind.Grid;
        layout.Cell = new(100, 50);
        layout.Columns = 2;
        switch (kind)
        {
            case "row left top": layout.Align = new(0, 1); break;
            case "row reverse": layout.Reverse = true; break;
            case "row stretch": layout.StretchWidth = layout.StretchHeight = true; break;
            case "row flexible": children[0].Add<UiLayoutElement>().Flexible = Vector2.One; break;
            case "column hidden": children[1].SetActive(false); break;
            case "row fit": layout.FitWidth = layout.FitHeight = true; layout.Align = new(0, 0); break;
        }
        Assert.Equal(places, string.Join(", ", children.Where(c => c.ActiveSelf).Select(Place)));
    }

    [Fact]
    public void A_frame_in_which_nothing_changes_allocates_nothing()
    {
        for (var i = 0; i < 20; i++)
        {
            var row = Box($"row {i}", Canvas, 0, i * 40, 400, 40);
            row.Add<UiLayout>().StretchWidth = true;
            for (var j = 0; j < 10; j++) ButtonAt("button", row).Object.Add<UiGroup>();
        }
        var picture = new Canvas();
        void Draw()
        {
            picture.Begin(new(1920, 1080));
            picture.UseInterface(1);
            Ui.Draw(picture);
        }
        for (var i = 0; i < 60; i++) GameLoop.Frame(1f / 60, Draw);
        Action draw = Draw;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++) GameLoop.Frame(1f / 60, draw);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_change_deep_inside_moves_everything_that_depends_on_it_and_nothing_else_is_touched()
    {
        var column = Box("column", Canvas, 0, 0, 100, 100);
        var layout = column.Add<UiLayout>();
        (layout.Kind, layout.FitHeight, layout.FitWidth, layout.Align) = (LayoutKind.Column, true, true, new(0, 1));
        column.Get<UiRect>()!.Pivot = new(0, 1);
        var row = Box("row", column);
        var inner = row.Add<UiLayout>();
        inner.FitHeight = inner.FitWidth = true;
        var cell = Box("cell", row, 0, 0, 50, 50);
        var last = Box("last", column, 0, 0, 10, 10);
        Frames();
        Assert.Equal("0 -60 10 10", Place(last));

        cell.Get<UiRect>()!.Size = new(200, 80);
        Assert.Equal("0 -90 10 10", Place(last));
        Assert.Equal("0 -90 200 90", Place(column));

        // An object's own tweens and shakes move it where it stands.
        last.LocalPosition += new Vector2(5, 0);
        Frames(2);
        Assert.Equal("5 -90 10 10", Place(last));
        row.SiblingIndex = 1;
        Frames();
        Assert.Equal("0 -10 10 10", Place(last));
    }

    [Fact]
    public void Elements_keep_their_place_and_size_below_another_parent()
    {
        var panel = Box("panel", Canvas, 200, 100, 600, 400);
        var button = Box("button", panel, -50, 30);
        button.Get<UiRect>()!.AnchorMin = new(0.5f, 0);
        button.Get<UiRect>()!.AnchorMax = new(1, 0);
        var over = NewCanvas("over", 5);
        var before = Place(button);
        var copies = new[] { Scene.Instantiate(button, over, keepWorld: true), Scene.Instantiate(button) };
        button.SetParent(over, keepWorld: true);
        Frames();
        foreach (var o in copies.Append(button)) Assert.Equal(before, Place(o));
    }
}
