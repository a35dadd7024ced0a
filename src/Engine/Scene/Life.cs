using System.Diagnostics.CodeAnalysis;

namespace Wickward.Engine;

public static class Life
{
    /// <summary>Whether the object can still be used: not null and not destroyed.</summary>
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? o) => o is { Alive: true };
    public static bool IsAlive([NotNullWhen(true)] this Component? c) => c is { Removed: false, Object.Alive: true };
}
