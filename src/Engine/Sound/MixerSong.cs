namespace Wickward.Engine;

/// <summary>A piece in the mixer: all its layers run from one common position, so they can never drift apart.</summary>
sealed class MixerSong
{
    readonly float[] m_heard;
    volatile QoaReader[]? m_layers;
    int m_at;

    /// <summary>Wanted level of each layer; set by the game and followed smoothly by the sound card's thread.</summary>
    public float[] Levels { get; }

    public MixerSong(int layers)
    {
        Levels = new float[layers];
        m_heard = new float[layers];
    }

    /// <summary>Sets the recordings of the layers, from which moment on the piece is heard.</summary>
    public void Load(QoaReader[] layers) => m_layers = layers;

    public void Mix(Span<float> output)
    {
        if (m_layers is not { } layers) return;
        while (output.Length > 0)
        {
            var count = Math.Min(output.Length, 2 * Math.Min(QoaReader.FrameLength - m_at % QoaReader.FrameLength, layers[0].Length - m_at));
            for (var i = 0; i < layers.Length; i++)
            {
                var wanted = Volatile.Read(ref Levels[i]);
                // PERF: silent layers are not unpacked.
                if (wanted < MixerVoice.Silence && m_heard[i] < MixerVoice.Silence) continue;
                m_heard[i] = Add(output[..count], layers[i].From(m_at), m_heard[i], wanted);
            }
            m_at = (m_at + count / 2) % layers[0].Length;
            output = output[count..];
        }
    }

    static float Add(Span<float> output, ReadOnlySpan<short> samples, float level, float wanted)
    {
        for (var i = 0; i < output.Length; i += 2)
        {
            level += (wanted - level) * MixerVoice.Ease;
            var factor = level * (1 / 32768f);
            output[i] += samples[i] * factor;
            output[i + 1] += samples[i + 1] * factor;
        }
        return level;
    }
}
