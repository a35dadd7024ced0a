namespace Wickward.Engine;

/// <summary>What keys press first in a window that opened by itself.</summary>
public enum FirstChoice
{
    /// <summary>The close button, which changes nothing. Until it is there, nothing is chosen.</summary>
    WayOut,
    /// <summary>The control that asks for it, as in windows that a button opened: closing would cost something, too.</summary>
    Main,
    /// <summary>An arrow must choose: every answer matters.</summary>
    Nothing,
}
