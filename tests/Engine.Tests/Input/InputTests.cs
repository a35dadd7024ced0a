using Raylib_cs;

namespace Wickward.Engine.Tests;

public class InputTests : UiWorld
{
    readonly List<string> m_heard = [];

    public InputTests()
    {
        Input.Pressed += a => m_heard.Add($"+{a}");
        Input.Released += a => m_heard.Add($"-{a}");
    }

    string Heard()
    {
        var heard = string.Join(' ', m_heard);
        m_heard.Clear();
        return heard;
    }

    [Fact]
    public void A_key_pressed_and_let_go_within_one_frame_is_seen_by_that_frame()
    {
        Input.KeyDown(KeyboardKey.Space);
        Input.KeyUp(KeyboardKey.Space);
        Assert.Equal(("+Jump", true), (Heard(), Input.IsDown(GameAction.Jump)));
        Frames();
        Assert.True(Input.IsDown(GameAction.Jump));
        Frames();
        Assert.Equal(("-Jump", false), (Heard(), Input.IsDown(GameAction.Jump)));

        // Twice in a frame is twice.
        for (var i = 0; i < 2; i++) { Input.KeyDown(KeyboardKey.K); Input.KeyUp(KeyboardKey.K); }
        Frames(2);
        Assert.Equal("+Dash -Dash +Dash -Dash", Heard());
    }

    [Fact]
    public void A_key_does_what_its_button_does_and_nothing_while_that_is_hidden()
    {
        var dash = Box("dash", Canvas);
        dash.Add<ActionButton>().Action = GameAction.Dash;
        Ui.PointerDown(default);
        Input.KeyDown(KeyboardKey.K);
        Ui.PointerUp(default);
        Frames();
        Assert.Equal(("+Dash", true), (Heard(), Input.IsDown(GameAction.Dash)));
        Input.KeyUp(KeyboardKey.K);
        Assert.Equal("-Dash", Heard());

        dash.SetActive(false);
        Input.KeyDown(KeyboardKey.K);
        Input.KeyUp(KeyboardKey.K);
        Input.KeyDown(KeyboardKey.J);
        Assert.Equal("+Attack", Heard());
        Input.TellPause(true);
        Assert.Equal("-Attack", Heard());
    }

    [Fact]
    public void Sliding_from_left_to_right_never_stands_still()
    {
        Box("left", Canvas, -100).Add<ActionButton>().Action = GameAction.Left;
        Box("right", Canvas, 100).Add<ActionButton>().Action = GameAction.Right;
        Ui.PointerDown(new(-100, 0));
        Frames();
        Ui.PointerMove(new(100, 0));
        Frames();
        Ui.PointerUp(new(100, 0));
        Assert.Equal("+Left +Right -Left -Right", Heard());
    }
}
