namespace Wickward.Engine;

/// <summary>
/// An atlas page of a group of pictures that are needed together, and where its pixels are. Drawing turns them
/// into a texture and keeps that (in another part of this class).
/// </summary>
public sealed partial class SpritePage
{
    /// <summary>"kit", "icons-relics", "world-1", "tiles-Factory" and so on.</summary>
    public string Group { get; internal set; } = "";
    public string File { get; internal set; } = "";
    public int Width { get; internal set; }
    public int Height { get; internal set; }

    /// <summary>Reads the pixels: Width * Height * 4 bytes RGBA with premultiplied alpha, first row on top. Works on any thread.</summary>
    public void ReadPixels(Span<byte> pixels) => PageFile.Read(File, pixels);
    public byte[] ReadPixels()
    {
        var pixels = GC.AllocateUninitializedArray<byte>(Width * Height * 4);
        ReadPixels(pixels);
        return pixels;
    }
}
