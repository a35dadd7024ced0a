namespace Wickward.Engine;

/// <summary>
/// One effect in the mixer. The game sets what shall be heard, the sound card's thread plays it; the only thing that passes between
/// them is <see cref="m_state"/>, so nobody ever waits.
/// </summary>
sealed class MixerVoice
{
    const int Free = 0, Playing = 1, Ending = 2;
    /// <summary>Levels move this share of the way with every sample: quick, but without a click.</summary>
    public const float Ease = 1 / 256f;
    public const float Silence = 1e-4f;

    volatile int m_state;
    short[] m_samples = [];
    bool m_loop;
    double m_at;
    float m_left, m_right;

    /// <summary>Levels and speed that are wanted now. Held voices fall silent and wait where they are.</summary>
    public volatile float Left, Right, Speed = 1;
    public volatile bool Held;

    public bool IsFree => m_state == Free;

    /// <summary>In the middle of a loop it rises softly: there is no silence before it.</summary>
    public void Start(short[] samples, bool loop, float share = 0)
    {
        (m_samples, m_loop, m_at) = (samples, loop, (int)(samples.Length * share));
        (m_left, m_right) = share == 0 ? (Left, Right) : default;
        m_state = Playing;
    }

    /// <summary>The voice may end by itself at the same moment: then it stays free.</summary>
    public void Stop() => Interlocked.CompareExchange(ref m_state, Ending, Playing);

    /// <summary>Adds the voice to left, right, left, right.</summary>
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

    /// <summary>A curve through the four samples around the place, so that other pitches stay clean.</summary>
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
