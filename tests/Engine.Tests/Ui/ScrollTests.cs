using System.Numerics;

namespace Wickward.Engine.Tests;

public class ScrollTests : UiWorld
{
    readonly ScrollView m_view;
    readonly SceneObject m_row;

    public ScrollTests()
    {
        var window = Box("window", Canvas, 0, 0, 400, 500);
        m_view = window.Add<ScrollView>();
        var content = Box("content", window, 0, 0, 400, 0);
        (content.Get<UiRect>()!.Anchor, content.Get<UiRect>()!.Pivot) = (new(.5f, 1), new(.5f, 1));
        m_view.Content = content.Get<UiRect>()!;
        m_row = Box("row", content, 0, 0, 400, 90);
    }

    [Fact]
    public void A_thousand_rows_are_a_handful_that_wanders()
    {
        var list = m_view.Object.Add<ScrollList>();
        (list.View, list.Row, list.RowSize, list.Gap) = (m_view, m_row, 90, 10);
        var filled = 0;
        list.Show(1000, (row, index) => { row.Name = index.ToString(); filled++; });
        Assert.Equal(("0 1 2 3 4 5 6 7", 8), (Seen(), filled));

        list.ScrollTo(500, 0);
        Assert.Contains("500", Seen());
        Assert.Equal(16, filled);
        Assert.Equal("-200 -45 400 90", Place(m_view.Content.Object.Children.First(r => r.Name == "500")));

        m_view.Position = 1;
        Frames();
        Assert.EndsWith("998 999", Seen());
        Assert.Equal(9, m_view.Content.Object.ChildCount);
        list.Show(2, (row, index) => row.Name = index.ToString());
        Frames(60);
        Assert.Equal(("0 1", "-200 160 400 90"), (Seen(), Place(m_view.Content.Object.Children.First(r => r.Name == "0"))));

        string Seen() => string.Join(' ', m_view.Content.Object.Children.Where(r => r.ActiveSelf).Select(r => int.Parse(r.Name)).Order());
    }

    /// <summary>What is told and clicked is the row below the mouse, not one that the wheel has turned away.</summary>
    [Fact]
    public void A_resting_mouse_is_over_what_the_wheel_has_brought()
    {
        m_row.Add<Button>();
        var list = m_view.Object.Add<ScrollList>();
        (list.View, list.Row, list.RowSize, list.Gap) = (m_view, m_row, 90, 10);
        list.Show(100, static (row, index) => row.Name = index.ToString());
        Ui.PointerMove(new(0, 190));
        Assert.Equal("0", Ui.Hovered!.Object.Name);
        for (var i = 0; i < 10; i++) Ui.Wheel(new(0, 190), -1);
        Frames(60);
        Assert.Equal("13", Ui.Hovered!.Object.Name);

        // Nor does a quick click on the next row pass for half of a double click.
        Ui.Tap(new(0, 190));
        Ui.Wheel(new(0, 190), -2);
        Frames(10);
        Assert.True(Ui.Tap(new(0, 190)));
    }

    [Theory]
    [InlineData(true, 260)]
    [InlineData(false, 0)]
    public void Two_fingers_that_swipe_to_the_side_scroll_a_list_that_lies_on_its_side(bool lies, float scrolled)
    {
        (m_view.Horizontal, m_view.Vertical) = (lies, !lies);
        m_view.Content.Size = new(2000, 2000);
        m_view.Position = 0;
        var from = m_view.Offset;
        Ui.Wheel(default, 0, -2);
        Frames(60);
        Assert.Equal(scrolled, (m_view.Offset - from).Length(), 1f);
    }

    /// <summary>Arrow keys reach rows that are not seen yet, past a button that stands nearer than the next row.</summary>
    [Fact]
    public void Keys_walk_through_a_list_to_its_end()
    {
        Canvas.Get<UiCanvas>()!.TakesKeys = true;
        m_row.Add<Button>();
        var list = m_view.Object.Add<ScrollList>();
        (list.View, list.Row, list.RowSize, list.Gap) = (m_view, m_row, 90, 60);
        list.Show(9, (row, index) => row.Name = index.ToString());
        ButtonAt("below", Canvas, 0, -280);
        list.Find(0)!.Get<Button>()!.Focus();
        for (var i = 1; i <= 9; i++)
        {
            Input.KeyDown(Raylib_cs.KeyboardKey.Down);
            Input.KeyUp(Raylib_cs.KeyboardKey.Down);
            Assert.Equal(i < 9 ? $"{i}" : "below", Ui.Focused!.Object.Name);
            Frames(20);
        }
        // Rows that are scrolled away lie behind the button and further down, where nobody sees them.
        m_view.Position = 0;
        Frames(20);
        Input.KeyDown(Raylib_cs.KeyboardKey.Down);
        Assert.Equal("below", Ui.Focused!.Object.Name);
    }

    /// <summary>Neither keys nor mouse move a row away from below the hand that points at it.</summary>
    [Fact]
    public void A_list_rests_while_a_guide_points_at_one_of_its_rows()
    {
        Canvas.Get<UiCanvas>()!.TakesKeys = true;
        m_row.Add<Button>();
        var list = m_view.Object.Add<ScrollList>();
        (list.View, list.Row, list.RowSize, list.Gap) = (m_view, m_row, 90, 10);
        list.Show(100, static (row, index) => row.Name = index.ToString());
        Box("guide", Canvas).Add<UiModal>().Guest = list.Find(0);
        Frames(60);
        foreach (var key in (ReadOnlySpan<Raylib_cs.KeyboardKey>)[Raylib_cs.KeyboardKey.Down, Raylib_cs.KeyboardKey.PageDown])
        {
            Input.KeyDown(key);
            Input.KeyUp(key);
            Frames(30);
        }
        Ui.Wheel(new(0, 190), -3);
        Ui.PointerDown(new(0, 190));
        Ui.PointerMove(new(0, 230));
        Ui.PointerUp(new(0, 230));
        Frames(30);
        Assert.Equal(0, m_view.Position);
    }

    [Fact]
    public void A_copied_list_shows_the_same_in_rows_of_its_own()
    {
        var list = m_view.Object.Add<ScrollList>();
        (list.View, list.Row, list.RowSize, list.Gap) = (m_view, m_row, 90, 10);
        list.Show(20, (row, index) => row.Name = index.ToString());
        var copy = Scene.Instantiate(list, Canvas);
        Frames();
        Assert.Equal(m_view.Content.Object.Children.Select(r => r.Name), copy.View.Content.Object.Children.Select(r => r.Name));
        copy.Show(1, (row, _) => row.Name = "only");
        Assert.Equal(["only"], copy.View.Content.Object.Children.Where(r => r.ActiveSelf).Select(r => r.Name));
        Assert.DoesNotContain(m_view.Content.Object.Children, r => r.Name == "only");
    }

    [Fact]
    public void A_drag_scrolls_instead_of_clicking_keeps_its_speed_and_springs_back()
    {
        Time.Scale = 0;
        m_view.Content.Size = new(400, 2000);
        var clicks = 0;
        m_row.Add<Button>().Clicked += () => clicks++;
        m_row.Get<UiRect>()!.Anchored = new(0, 900);
        var at = m_row.Get<UiRect>()!.CanvasPosition;
        Ui.PointerDown(at);
        for (var i = 1; i <= 10; i++)
        {
            Ui.PointerMove(at + new Vector2(0, i * 20));
            Frames();
        }
        Ui.PointerUp(at + new Vector2(0, 200));
        Assert.Equal((0, 200), (clicks, (int)MathF.Round(m_view.Position * 1500)));
        Frames(240);
        var there = m_view.Position;
        Assert.InRange(there, .2f, .6f);
        Frames(30);
        Assert.Equal(there, m_view.Position);

        m_view.Position = 0;
        Ui.PointerDown(default);
        Ui.PointerMove(new(0, -200));
        Assert.InRange(m_view.Position, -.1f, -.01f);
        Ui.PointerUp(new(0, -200));
        Frames(90);
        Assert.Equal(0, m_view.Position);
    }
}
