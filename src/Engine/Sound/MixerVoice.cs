namespace Wickward.Engine;

/// <summary>
/// An effect in the mixer. The game sets what is heard, the sound card's thread plays it; only <see cref="m_state"/> is
/// changed by both, so that neither waits for the other.
/// </summary>
sealed class MixerVoice
{
    const int Free = 0, Playing = 1, Ending = 2;
    /// <summary>Share of the way that levels move with every sample: quickly, but without a click.</summary>
    public const float Ease = 1 / 256f;
    public const float Silence = 1e-4f;

    volatile int m_state;
    short[] m_samples = [];
    bool m_loop;
    double m_at;
    float m_left, m_right;

    /// <summary>Wanted levels and speed. While <see cref="Held"/> a voice is silent and stays at its place.</summary>
    public volatile float Left, Right, Speed = 1;
    public volatile bool Held;

    public bool IsFree => m_state == Free;

    /// <summary>Starts the voice. At a share above 0, in the middle of a loop, the level rises softly to avoid a click.</summary>
    public void Start(short[] samples, bool loop, float share = 0)
    {
        (m_samples, m_loop, m_at) = (samples, loop, (int)(samples.Length * share));
        (m_left, m_right) = share == 0 ? (Left, Right) : default;
        m_state = Playing;
    }

    /// <summary>Lets the voice fade out quickly; one that ends by itself at the same moment stays free.</summary>
    public void Stop() => Interlocked.CompareExchange(ref m_state, Ending, Playing);

    /// <summary>Adds the voice to the samples: left, right, left, right.</summary>
    public void Mix(Span<float> output)
    {
        if (m_state == Free) return;
        var samples = m_samples;
        var quiet = m_state == Ending || Held;
        float left = quiet ? 0 : Left, right = quiet ? 0 : Right, speed = Speed;
        if (Math.Max(Math.Max(m_left, m_right), Math.Max(left, right)) < Silence)
        {
            if (m_state == Ending) m_state = Free;
            else if (!Held) Skip(output.Length / 2 * (double)speed);
            return;
        }
        for (var i = 0; i < output.Length; i += 2)
        {
            m_left += (left - m_left) * Ease;
            m_right += (right - m_right) * Ease;
            var sample = Sample(samples);
            output[i] += sample * m_left;
            output[i + 1] += sample * m_right;
            m_at += speed;
            if (m_at < samples.Length) continue;
            if (!m_loop)
            {
                m_state = Free;
                return;
            }
            m_at -= samples.Length;
        }
    }

    void Skip(double samples)
    {
        m_at += samples;
        if (m_at < m_samples.Length) return;
        if (m_loop) m_at %= m_samples.Length;
        else m_state = Free;
    }

    /// <summary>The value at the current place, on a curve through the four samples around it, so that other pitches stay clean.</summary>
    float Sample(short[] samples)
    {
        var at = (int)m_at;
        var t = (float)(m_at - at);
        if (t == 0) return samples[at] * (1 / 32768f);
        float a = At(samples, at - 1), b = samples[at], c = At(samples, at + 1), d = At(samples, at + 2);
        return (b + .5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))) * (1 / 32768f);
    }

    float At(short[] samples, int at)
    {
        if (at < 0) return m_loop ? samples[at + samples.Length] : 0;
        if (at >= samples.Length) return m_loop ? samples[at - samples.Length] : 0;
        return samples[at];
    }
}
