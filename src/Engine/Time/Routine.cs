using System.Collections;

namespace Wickward.Engine;

/// <summary>
/// A running routine. Its steps yield null (next frame), a <see cref="Wait"/>, another <see cref="Routine"/>, an
/// <see cref="IEnumerator"/> (runs inside) or an <see cref="AssetHandle"/>.
/// </summary>
public sealed class Routine
{
    public Component Owner { get; internal set; } = null!;
    public bool IsRunning => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
}

/// <summary>What a routine can wait for.</summary>
public abstract class Wait
{
    /// <summary>Game seconds; 0 lasts until the next frame.</summary>
    public static Wait Seconds(float seconds) => throw new NotImplementedException();
    /// <summary>Real seconds, also while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => throw new NotImplementedException();
    public static Wait NextStep { get; } = null!;
    public static Wait EndOfFrame { get; } = null!;
    public static Wait Until(Func<bool> condition) => throw new NotImplementedException();
    public static Wait While(Func<bool> condition) => throw new NotImplementedException();
}
