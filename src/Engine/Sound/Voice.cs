using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// A handle of a sound that was started. Keeping one costs nothing, and using one whose sound has ended (or the default, which never
/// had one) is harmless. Loops must be stopped by whoever started them.
/// </summary>
public readonly struct Voice
{
    readonly PlayingSound? m_sound;
    readonly int m_turn;

    internal Voice(PlayingSound sound) => (m_sound, m_turn) = (sound, sound.Turn);

    internal PlayingSound? Sound => m_sound is { Info: not null } sound && sound.Turn == m_turn ? sound : null;

    public bool IsPlaying => Sound != null;
    public string Name => Sound?.Info!.Name ?? "";

    /// <summary>Moves a sound of the world.</summary>
    public void MoveTo(Vector2 place)
    {
        if (Sound is { } sound) sound.Place = place;
    }

    /// <summary>Volume of this sound; 1 = as it was made.</summary>
    public float Volume
    {
        get => Sound?.Volume ?? 0;
        set { if (Sound is { } sound) sound.Volume = Math.Max(value, 0); }
    }

    /// <summary>Speed and pitch; 1 = as recorded, 2 = an octave higher and twice as fast.</summary>
    public float Pitch
    {
        get => Sound?.Pitch ?? 1;
        set { if (Sound is { } sound) sound.Pitch = Math.Clamp(value, 0.1f, 8); }
    }

    /// <summary>Fades the sound out, in real time, and ends it.</summary>
    public void FadeOut(float seconds) => Sound?.FadeOut(seconds);

    public void Stop()
    {
        if (Sound is { } sound) Sounds.End(sound);
    }
}
