using System.Text;

namespace Wickward.ContentBuilder;

/// <summary>Random numbers for sounds, seeded with a name, so that the same source always gives the same sound.</summary>
sealed class SoundChance
{
    uint m_state;

    public SoundChance(string name)
    {
        // CRC-32 of the name.
        var crc = uint.MaxValue;
        foreach (var b in Encoding.UTF8.GetBytes(name))
        {
            crc ^= b;
            for (var i = 0; i < 8; i++) crc = (crc >> 1) ^ (0xEDB88320 & (0 - (crc & 1)));
        }
        m_state = ~crc;
    }

    /// <summary>A random number from -1 to 1.</summary>
    public double Next()
    {
        m_state = unchecked(m_state * 1664525 + 1013904223);
        return m_state / 2147483648.0 - 1.0;
    }
}
