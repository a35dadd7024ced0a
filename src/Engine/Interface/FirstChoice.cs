namespace Wickward.Engine;

/// <summary>The control that has the focus first in a window that opened by itself.</summary>
public enum FirstChoice
{
    /// <summary>The close button, which changes nothing. Until that is shown, no control has the focus.</summary>
    WayOut,
    /// <summary>The control with <see cref="UiControl.FocusFirst"/>, as in windows that a button opened: for windows where closing is a decision, too, or where any answer will do.</summary>
    Main,
    /// <summary>None: the player must choose with an arrow key, as every answer matters.</summary>
    Nothing,
}
