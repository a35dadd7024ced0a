using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// One sound that was started. It costs nothing to hold, and asking or stopping one that has ended (or the default, which never
/// sounded) is harmless. Whoever starts a loop stops it.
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

    /// <summary>1 is the level that the sound was made for.</summary>
    public float Volume
    {
        get => Sound?.Volume ?? 0;
        set { if (Sound is { } sound) sound.Volume = Math.Max(value, 0); }
    }

    /// <summary>1 is as recorded, 2 an octave higher and twice as fast.</summary>
    public float Pitch
    {
        get => Sound?.Pitch ?? 1;
        set { if (Sound is { } sound) sound.Pitch = Math.Clamp(value, 0.1f, 8); }
    }

    /// <summary>Ends softly, in real time.</summary>
    public void FadeOut(float seconds) => Sound?.FadeOut(seconds);

    public void Stop()
    {
        if (Sound is { } sound) Sounds.End(sound);
    }
}
