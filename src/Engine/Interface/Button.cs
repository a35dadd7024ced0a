using System.Numerics;

namespace Wickward.Engine;

/// <summary>Press shrinks, release springs back. Handlers come from data rows or from code.</summary>
public sealed partial class Button : UiControl
{
    public event Action? Clicked;
    public event Action? Pressed;
    public event Action? Released;
    /// <summary>Handlers from data: object or component, method, argument.</summary>
    public List<Handler> OnClick { get; set; } = [];
    /// <summary>While this one is chosen, the keys to the side press these: pages beside a main button.</summary>
    public Button? LeftPage { get; set; }
    public Button? RightPage { get; set; }
    /// <summary>The letter of a key that presses it wherever the focus stands: "F".</summary>
    public string Shortcut { get; set; } = "";

    /// <summary>Taps as a person would: with motion, sound and handlers.</summary>
    public void Click()
    {
        if (!IsUsable)
        {
            Ui.Refuse();
            return;
        }
        Press(default);
        Release(default, true);
    }

    /// <summary>For rows that serve one thing after the other: nobody hears the button any more.</summary>
    public void ClearClicked() => Clicked = Pressed = Released = null;

    internal override bool Steer(Vector2 direction)
    {
        if ((direction.X < 0 ? LeftPage : direction.X > 0 ? RightPage : null) is not { IsUsable: true } page) return false;
        page.Click();
        return true;
    }

    protected internal override void OnPress(Vector2 point) => Pressed.Raise(this);

    protected internal override void OnRelease(Vector2 point, bool inside)
    {
        Released.Raise(this);
        if (!inside) return;
        Ui.Ask();
        Handler.Call(OnClick);
        Clicked.Raise(this);
    }
}
