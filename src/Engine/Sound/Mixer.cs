namespace Wickward.Engine;

/// <summary>Mixes all effects and music to samples, which the <see cref="SoundCard"/> or a test takes.</summary>
sealed class Mixer
{
    public const int Rate = 44100;
    /// <summary>Number of pieces that can sound at once while they fade into one another.</summary>
    const int Songs = 4;
    /// <summary>Samples up to the knee are unchanged; above it they are bent, and never pass the ceiling.</summary>
    const float Knee = .6f, Ceiling = .87f;

    readonly MixerVoice[] m_voices;
    readonly MixerSong?[] m_songs = new MixerSong?[Songs];

    public Mixer(int voices)
    {
        m_voices = new MixerVoice[voices];
        for (var i = 0; i < voices; i++) m_voices[i] = new MixerVoice();
    }

    public MixerVoice this[int voice] => m_voices[voice];

    public void Add(MixerSong song)
    {
        for (var i = 0; i < Songs; i++)
        {
            if (m_songs[i] != null) continue;
            Volatile.Write(ref m_songs[i], song);
            return;
        }
        // The music changes faster than pieces fade, so the oldest one is dropped.
        Array.Copy(m_songs, 1, m_songs, 0, Songs - 1);
        Volatile.Write(ref m_songs[^1], song);
    }

    public void Remove(MixerSong song)
    {
        var at = Array.IndexOf(m_songs, song);
        if (at >= 0) Volatile.Write(ref m_songs[at], null);
    }

    /// <summary>Writes the next samples: left, right, left, right.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        for (var i = 0; i < Songs; i++) Volatile.Read(ref m_songs[i])?.Mix(output);
        foreach (var voice in m_voices) voice.Mix(output);
        for (var i = 0; i < output.Length; i++)
            if (MathF.Abs(output[i]) > Knee) output[i] = Limit(output[i]);
    }

    /// <summary>Limits a sample softly, since many sounds at once would pass full scale and crackle.</summary>
    public static float Limit(float value)
    {
        var size = MathF.Abs(value);
        return size <= Knee ? value : MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee)), value);
    }
}
