using System.Numerics;

namespace Wickward.ContentBuilder;

/// <summary>A set of places along one height of a floor, five to a unit, on which one operation works for all places at once.</summary>
readonly struct Bits(ulong[] words)
{
    readonly ulong[] m_words = words;

    public static Bits None(int size) => new(new ulong[size / 64 + 1]);

    /// <summary>The places from a to b, both included, as far as they are inside the size.</summary>
    public static Bits Range(int size, int a, int b)
    {
        var set = None(size);
        for (var i = Math.Max(a, 0); i <= Math.Min(b, set.m_words.Length * 64 - 1); i++) set.m_words[i >> 6] |= 1ul << (i & 63);
        return set;
    }

    public bool Any
    {
        get
        {
            foreach (var word in m_words) if (word != 0) return true;
            return false;
        }
    }

    public int Count
    {
        get
        {
            var count = 0;
            foreach (var word in m_words) count += BitOperations.PopCount(word);
            return count;
        }
    }

    public bool Has(int i) => i >= 0 && i >> 6 < m_words.Length && (m_words[i >> 6] >> (i & 63) & 1) != 0;

    public int First
    {
        get
        {
            for (var i = 0; i < m_words.Length; i++) if (m_words[i] != 0) return i * 64 + BitOperations.TrailingZeroCount(m_words[i]);
            return -1;
        }
    }

    public int Last
    {
        get
        {
            for (var i = m_words.Length - 1; i >= 0; i--) if (m_words[i] != 0) return i * 64 + 63 - BitOperations.LeadingZeroCount(m_words[i]);
            return -1;
        }
    }

    /// <summary>The member nearest to a place.</summary>
    public int Nearest(int x)
    {
        for (var distance = 0; distance < m_words.Length * 64; distance++)
        {
            if (Has(x - distance)) return x - distance;
            if (Has(x + distance)) return x + distance;
        }
        return x;
    }

    public bool Meets(Bits other)
    {
        for (var i = 0; i < m_words.Length; i++) if ((m_words[i] & other.m_words[i]) != 0) return true;
        return false;
    }

    /// <summary>The set with both neighbours of every member.</summary>
    public Bits Wider() => this | Up() | Down();

    public Bits Up()
    {
        var result = new ulong[m_words.Length];
        for (var i = result.Length - 1; i >= 0; i--) result[i] = m_words[i] << 1 | (i > 0 ? m_words[i - 1] >> 63 : 0);
        return new(result);
    }

    public Bits Down()
    {
        var result = new ulong[m_words.Length];
        for (var i = 0; i < result.Length; i++) result[i] = m_words[i] >> 1 | (i + 1 < result.Length ? m_words[i + 1] << 63 : 0);
        return new(result);
    }

    /// <summary>The set cut into stretches of neighbouring members.</summary>
    public IEnumerable<Bits> Runs()
    {
        var size = m_words.Length * 64;
        for (var i = 0; i < size; i++)
        {
            if (!Has(i)) continue;
            var begin = i;
            while (Has(i + 1)) i++;
            yield return Range(size - 1, begin, i);
        }
    }

    public static Bits operator &(Bits a, Bits b)
    {
        var result = new ulong[a.m_words.Length];
        for (var i = 0; i < result.Length; i++) result[i] = a.m_words[i] & b.m_words[i];
        return new(result);
    }

    public static Bits operator |(Bits a, Bits b)
    {
        var result = new ulong[a.m_words.Length];
        for (var i = 0; i < result.Length; i++) result[i] = a.m_words[i] | b.m_words[i];
        return new(result);
    }

    /// <summary>The members of a that are not in b.</summary>
    public static Bits operator -(Bits a, Bits b)
    {
        var result = new ulong[a.m_words.Length];
        for (var i = 0; i < result.Length; i++) result[i] = a.m_words[i] & ~b.m_words[i];
        return new(result);
    }
}
