using System.Buffers.Binary;

namespace Wickward.Engine;

/// <summary>
/// Unpacks stereo music while it plays, a frame of 5120 samples at a time. Each sample is guessed from the four before it; the file
/// holds only the errors, 20 of them behind a common scale.
/// </summary>
sealed class QoaReader
{
    public const int FrameLength = 5120;
    const int SliceLength = 20, Head = 8, FrameSize = 8 + 2 * (16 + FrameLength / SliceLength * 8);
    static readonly short[] s_errors = MakeErrors();

    readonly byte[] m_file;
    readonly short[] m_samples = new short[FrameLength * 2];
    readonly int[] m_history = new int[4], m_weights = new int[4];
    int m_frame = -1;

    public int Length { get; }

    public QoaReader(byte[] file)
    {
        if (file.Length < Head + 8 || BinaryPrimitives.ReadUInt32BigEndian(file) != 0x716F6166 || file[Head] != 2) throw new InvalidDataException("no stereo music");
        m_file = file;
        Length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(4));
    }

    static short[] MakeErrors()
    {
        double[] steps = [.75, 2.5, 4.5, 7];
        var errors = new short[16 * 8];
        for (var scale = 0; scale < 16; scale++)
            for (var i = 0; i < 8; i++)
            {
                var size = (short)Math.Round(Math.Round(Math.Pow(scale + 1, 2.75), MidpointRounding.AwayFromZero) * steps[i / 2], MidpointRounding.AwayFromZero);
                errors[scale * 8 + i] = i % 2 == 0 ? size : (short)-size;
            }
        return errors;
    }

    /// <summary>The samples from there to the end of their frame: left, right, left, right. Valid until the next call.</summary>
    public ReadOnlySpan<short> From(int position)
    {
        var frame = position / FrameLength;
        var count = Math.Min(FrameLength, Length - frame * FrameLength);
        if (frame != m_frame) Unpack(frame, count);
        return m_samples.AsSpan((position - frame * FrameLength) * 2, (count - (position - frame * FrameLength)) * 2);
    }

    void Unpack(int frame, int count)
    {
        m_frame = frame;
        var slices = (count + SliceLength - 1) / SliceLength;
        for (var side = 0; side < 2; side++)
        {
            var from = Head + frame * FrameSize + 8;
            for (var i = 0; i < 4; i++)
            {
                m_history[i] = BinaryPrimitives.ReadInt16BigEndian(m_file.AsSpan(from + side * 16 + i * 2));
                m_weights[i] = BinaryPrimitives.ReadInt16BigEndian(m_file.AsSpan(from + side * 16 + 8 + i * 2));
            }
            from += 32 + side * 8;
            for (var slice = 0; slice < slices; slice++, from += 16)
                Slice(BinaryPrimitives.ReadUInt64BigEndian(m_file.AsSpan(from)), slice * SliceLength, Math.Min(count, (slice + 1) * SliceLength), side);
        }
    }

    void Slice(ulong bits, int from, int to, int side)
    {
        int h0 = m_history[0], h1 = m_history[1], h2 = m_history[2], h3 = m_history[3];
        int w0 = m_weights[0], w1 = m_weights[1], w2 = m_weights[2], w3 = m_weights[3];
        var errors = s_errors.AsSpan((int)(bits >> 60) * 8, 8);
        for (var i = from; i < to; i++)
        {
            var error = errors[(int)(bits >> 57) & 7];
            bits <<= 3;
            var sample = Math.Clamp(((h0 * w0 + h1 * w1 + h2 * w2 + h3 * w3) >> 13) + error, short.MinValue, short.MaxValue);
            var delta = error >> 4;
            w0 += h0 < 0 ? -delta : delta;
            w1 += h1 < 0 ? -delta : delta;
            w2 += h2 < 0 ? -delta : delta;
            w3 += h3 < 0 ? -delta : delta;
            (h0, h1, h2, h3) = (h1, h2, h3, sample);
            m_samples[i * 2 + side] = (short)sample;
        }
        (m_history[0], m_history[1], m_history[2], m_history[3]) = (h0, h1, h2, h3);
        (m_weights[0], m_weights[1], m_weights[2], m_weights[3]) = (w0, w1, w2, w3);
    }
}
