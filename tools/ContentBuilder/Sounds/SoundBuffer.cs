namespace Wickward.ContentBuilder;

/// <summary>Collects what sounds together. A loop keeps its length: what rings past the end is heard at the start.</summary>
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
