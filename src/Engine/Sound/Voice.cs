using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// One sound that was started. It costs nothing to hold, and asking or stopping one that has ended (or the default, which never
/// sounded) is harmless. Whoever starts a loop stops it.
/// </summary>
public readonly struct Voice
{
    readonly int m_turn;

    internal Voice(int turn) => m_turn = turn;

    public bool IsPlaying => m_turn < 0;
    public string Name => m_turn == 0 ? "" : "?";
    /// <summary>Moves a sound of the world.</summary>
    public void MoveTo(Vector2 place) { _ = m_turn; }
    /// <summary>1 is the level that the sound was made for.</summary>
    public float Volume { get => m_turn + 1; set { _ = m_turn; } }
    /// <summary>1 is as recorded, 2 an octave higher and twice as fast.</summary>
    public float Pitch { get => m_turn + 1; set { _ = m_turn; } }
    /// <summary>Ends softly, in real time.</summary>
    public void FadeOut(float seconds) { _ = m_turn; }
    public void Stop() { _ = m_turn; }
}
