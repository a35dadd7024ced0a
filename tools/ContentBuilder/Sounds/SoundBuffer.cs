namespace Wickward.ContentBuilder;

/// <summary>Mixes sounds. A loop keeps its length, and what rings past its end is added to its start.</summary>
sealed class SoundBuffer(int size, bool wraps)
{
    double[] m_samples = new double[size];

    public void Add(double[] x, int start, double level)
    {
        if (!wraps && start + x.Length > m_samples.Length) Array.Resize(ref m_samples, start + x.Length);
        for (int i = 0, at = wraps ? start % m_samples.Length : start; i < x.Length; i++)
        {
            m_samples[at] += x[i] * level;
            if (++at == m_samples.Length) at = 0;
        }
    }

    public double[] ToArray() => m_samples;
}
