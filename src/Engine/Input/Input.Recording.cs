using System.Numerics;
using Raylib_cs;

namespace Wickward.Engine;

/// <summary>What the player does can be written down and done again, at the same moment of the same frame.</summary>
public static partial class Input
{
    /// <summary>Everything that keys and pointer do.</summary>
    internal static event Action<InputLine>? Heard;

    /// <summary>Does in each frame what a recording tells, instead of keyboard and pointer.</summary>
    internal static Action? Script { get; set; }

    internal static void Tell(InputKind kind, Vector2 at) => Heard?.Invoke(new(kind, default, at));

    static void Tell(KeyboardKey key, bool down)
    {
        if (Heard == null) return;
        // What is written is told letter by letter.
        if (down && Ui.IsWriting && key < KeyboardKey.Escape) return;
        Heard(new(down ? InputKind.KeyDown : InputKind.KeyUp, key, default));
    }
}
