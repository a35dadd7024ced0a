using System.Numerics;

namespace Wickward.Engine;

/// <summary>What the game knows of one playing effect. It runs by the game's own clock, so that it ends alike with and without a sound card.</summary>
sealed class PlayingSound(MixerVoice output)
{
    /// <summary>Up to this share of its distance a sound is as loud as it was made.</summary>
    const float Near = 0.3f;
    /// <summary>So many units to one side it comes from that side, as far as it ever does.</summary>
    const float Side = 14, MostPan = 0.7f;

    public MixerVoice Output { get; } = output;
    public SoundInfo? Info { get; private set; }
    /// <summary>Grows with every use, so that old handles know that theirs is over.</summary>
    public int Turn { get; private set; }
    /// <summary>Audible distance; 0 is a sound without a place.</summary>
    public float Distance { get; set; }
    public Vector2 Place { get; set; }
    public float Volume { get; set; }
    public float Pitch { get; set; }

    float m_level, m_speed, m_fade, m_fadePerSecond;
    double m_left;

    public void Start(SoundInfo info, float semitones, float decibels, int length)
    {
        Info = info;
        Turn++;
        Pitch = m_fade = 1;
        m_fadePerSecond = 0;
        m_speed = MathF.Pow(2, semitones / 12);
        m_level = MathF.Pow(10, decibels / 20);
        m_left = (double)length / Mixer.Rate;
    }

    public void End() => Info = null;

    /// <summary>It has run its whole length.</summary>
    public bool IsOver => m_left <= 0;

    public void FadeOut(float seconds)
    {
        if (seconds <= 0) m_fade = 0;
        m_fadePerSecond = Math.Max(m_fadePerSecond, 1 / Math.Max(seconds, 1e-3f));
    }

    /// <summary>Lets time pass; false when the sound is over.</summary>
    public bool Advance(float seconds)
    {
        m_fade -= m_fadePerSecond * seconds;
        if (m_fade <= 0) return false;
        if (!Info!.Loop) m_left -= seconds * m_speed * Pitch;
        return m_left > 0;
    }

    /// <summary>How loud it arrives at the listener, before the player's own settings.</summary>
    public float Loudness(Vector2 listener)
    {
        var level = m_level * Volume * m_fade;
        if (Distance <= 0) return level;
        var near = Math.Clamp((1 - Vector2.Distance(Place, listener) / Distance) / (1 - Near), 0, 1);
        return level * near * near * (3 - 2 * near);
    }

    public void Hear(Vector2 listener, float master)
    {
        var level = Loudness(listener) * master;
        // Equally strong in the middle as on one side alone.
        var pan = Distance <= 0 ? 0 : Math.Clamp((Place.X - listener.X) / Side, -1, 1) * MostPan;
        Output.Left = level * MathF.Cos(MathF.PI / 4 * (1 + pan));
        Output.Right = level * MathF.Sin(MathF.PI / 4 * (1 + pan));
        Output.Speed = m_speed * Pitch;
    }
}
