using System.Numerics;

namespace Wickward.Engine;

public enum GameAction { Left, Right, Jump, Attack, Dash, Spell, Talent, Pause, Back }

/// <summary>The player's wishes, from keyboard, on-screen buttons or a recording, all through the same entry points.</summary>
public static partial class Input
{
    public static bool IsDown(GameAction action) => throw new NotImplementedException();
    /// <summary>Raised on change, before the updates of the frame.</summary>
    public static event Action<GameAction>? Pressed;
    public static event Action<GameAction>? Released;

    /// <summary>For on-screen buttons: the same as the key.</summary>
    public static void Press(GameAction action) => throw new NotImplementedException();
    public static void Release(GameAction action) => throw new NotImplementedException();

    /// <summary>True for a while after a key and false after a touch or click on a game button: on-screen buttons fade.</summary>
    public static bool KeyboardInUse => throw new NotImplementedException();

    /// <summary>Place of the pointer on the window in pixels.</summary>
    public static Vector2 Pointer => throw new NotImplementedException();
    public static bool PointerDown => throw new NotImplementedException();

    /// <summary>The window lost its focus, is being closed, or came back: save first.</summary>
    public static event Action<bool>? PauseChanged;
    public static event Action? Quitting;

    internal static void BeginFrame() => throw new NotImplementedException();
    internal static void Reset() => throw new NotImplementedException();
}
