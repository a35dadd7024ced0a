using System.IO.Compression;

namespace Wickward.Engine;

/// <summary>How the pixels of an atlas page are stored: plainly deflated, which reads faster here than picture formats do.</summary>
static class PageFile
{
    public static void Write(string file, ReadOnlySpan<byte> pixels)
    {
        using var stream = new DeflateStream(File.Create(file), CompressionLevel.Optimal);
        stream.Write(pixels);
    }

    public static void Read(string file, Span<byte> pixels)
    {
        using var stream = new DeflateStream(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read, 1 << 16), CompressionMode.Decompress);
        stream.ReadExactly(pixels);
    }
}
