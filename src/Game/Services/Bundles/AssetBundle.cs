using System.IO.Compression;

namespace Wickward.Game;

/// <summary>Files that are loaded together and kept in memory.</summary>
public sealed class AssetBundle : IDisposable
{
    readonly ZipArchive m_files;

    AssetBundle(ZipArchive files) => m_files = files;

    public bool IsLoaded { get; private set; } = true;

    /// <summary>Opens a bundle. Null when the bytes are none, or when their checksum differs; 0 checks nothing.</summary>
    public static AssetBundle? LoadFromMemory(byte[] data, uint crc = 0)
    {
        if (crc != 0 && ContentList.Checksum(data) != crc) return null;
        try { return new(new ZipArchive(new MemoryStream(data))); }
        catch (InvalidDataException) { return null; }
    }

    /// <summary>Bytes of a file; null when the bundle has no such file.</summary>
    public byte[]? Read(string name)
    {
        if (m_files.GetEntry(name) is not { } entry) return null;
        var bytes = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(bytes);
        return bytes;
    }

    /// <summary>Packs files into a bundle. The same files always give the same bytes.</summary>
    public static byte[] Pack(IEnumerable<(string name, byte[] bytes)> files)
    {
        var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, bytes) in files)
            {
                var entry = archive.CreateEntry(name);
                entry.LastWriteTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var stream = entry.Open();
                stream.Write(bytes);
            }
        }
        return packed.ToArray();
    }

    public void Dispose()
    {
        IsLoaded = false;
        m_files.Dispose();
    }
}
