using System.Numerics;
using Raylib_cs;

namespace Wickward.Engine;

/// <summary>Recording the player's input, and playing it again at the same moment of the same frame.</summary>
public static partial class Input
{
    /// <summary>Raised for everything that keys and pointer do.</summary>
    internal static event Action<InputLine>? Heard;

    /// <summary>Plays a recording: called in each frame instead of reading keyboard and pointer.</summary>
    internal static Action? Script { get; set; }

    internal static void Tell(InputKind kind, Vector2 at) => Heard?.Invoke(new(kind, default, at));

    static void Tell(KeyboardKey key, bool down)
    {
        if (Heard == null) return;
        // Text fields report letters instead of keys.
        if (down && Ui.IsWriting && key < KeyboardKey.Escape) return;
        Heard(new(down ? InputKind.KeyDown : InputKind.KeyUp, key, default));
    }
}
