using System.Buffers.Binary;
using System.Runtime.InteropServices;
using SkiaSharp;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Makes the icon of the program: a picture for its window, and files for the desktops of Windows and macOS.</summary>
sealed class AppIconStep : IStep
{
    static readonly int[] s_sizes = [16, 32, 48, 256];

    public string Name => "icon";

    public void Run(Build build)
    {
        var art = Art.Of(build);
        var problems = new Problems();
        if (art.Find("app-icon") is not { } file) problems.Add("Art/ui/app-icon.svg", "", "the program's picture is missing");
        else
        {
            var pictures = new PictureList(art, Palette.Seasons[0], problems);
            pictures.Add(file);
            var pngs = Array.ConvertAll(s_sizes, size => Draw(pictures.Pictures[0], size));
            build.Write(Assets.AppIcon, pngs[^1]);
            build.Write("icon.ico", Pack(pngs));
            build.Write("icon.icns", PackForMac(pngs[^1]));
        }
        problems.Tell(build);
    }

    static byte[] Draw(Picture picture, int size)
    {
        picture.Scale = size / picture.Frame![2];
        var drawn = Easel.Draw(picture);
        var pin = GCHandle.Alloc(drawn.Pixels, GCHandleType.Pinned);
        try
        {
            using var image = SKImage.FromPixels(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul), pin.AddrOfPinnedObject());
            return image.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }
        finally { pin.Free(); }
    }

    /// <summary>Packs an icon file for macOS, which makes all smaller sizes from the largest one.</summary>
    static byte[] PackForMac(byte[] png)
    {
        const int head = 8;
        var file = new byte[2 * head + png.Length];
        "icns"u8.CopyTo(file);
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(4), file.Length);
        // The mark of a picture of 256 x 256.
        "ic08"u8.CopyTo(file.AsSpan(head));
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(head + 4), head + png.Length);
        png.CopyTo(file, 2 * head);
        return file;
    }

    /// <summary>Packs an icon file for Windows: a list of the pictures' places, then the pictures as they are.</summary>
    static byte[] Pack(byte[][] pngs)
    {
        const int Head = 6, Row = 16;
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write((short)0);
        writer.Write((short)1);
        writer.Write((short)pngs.Length);
        var at = Head + Row * pngs.Length;
        for (var i = 0; i < pngs.Length; i++)
        {
            // 256 does not fit into a byte and is written as 0.
            writer.Write((byte)s_sizes[i]);
            writer.Write((byte)s_sizes[i]);
            writer.Write((short)0);
            writer.Write((short)1);
            writer.Write((short)32);
            writer.Write(pngs[i].Length);
            writer.Write(at);
            at += pngs[i].Length;
        }
        foreach (var png in pngs) writer.Write(png);
        return file.ToArray();
    }
}
