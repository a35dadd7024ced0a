using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// An on-screen button for one of the player's actions. A pressed pointer that slides onto it presses it, and the key of
/// the same action shows it pressed.
/// </summary>
public sealed partial class ActionButton : UiControl
{
    bool m_holds;

    public ActionButton()
    {
        Sound = "";
        TakesFocus = false;
    }

    public GameAction Action { get; set; }

    /// <summary>False for the ways to the pause and back, which everybody clicks.</summary>
    internal bool IsForHero => Action is not (GameAction.Pause or GameAction.Back);

    internal override bool KeepsDrag => true;

    protected internal override void OnPress(Vector2 point)
    {
        if (IsForHero) Input.TouchedButton();
        m_holds = true;
        Input.Press(Action);
    }

    protected internal override void OnRelease(Vector2 point, bool inside)
    {
        if (!m_holds) return;
        m_holds = false;
        Input.Release(Action);
    }

    protected internal override void Update() => ShowPressed(IsPressed || Input.IsDown(Action));
}
