using SkiaSharp;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Writes a sheet for looking at built pictures: all whose key begins with a text, or one whole page by its name.</summary>
static class PictureSheet
{
    const int Width = 1600, Gap = 12;

    public static int Write(string output, string start, string file)
    {
        Pictures.Open(output);
        var page = Pictures.Pages.FirstOrDefault(p => Path.GetFileNameWithoutExtension(p.File) == start);
        using var picture = page != null ? Image(page) : Sheet(Pictures.Under(start));
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
        return 0;
    }

    public static SKBitmap Image(SpritePage page)
    {
        var bitmap = new SKBitmap(new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        page.ReadPixels(bitmap.GetPixelSpan());
        return bitmap;
    }

    static SKBitmap Sheet(SpriteFrame[] frames)
    {
        var pages = frames.Select(f => f.Page).Distinct().ToDictionary(p => p, Image);
        int x = Gap, y = Gap, row = 0;
        var places = new List<(SpriteFrame, int, int)>();
        foreach (var frame in frames)
        {
            if (x > Gap && x + frame.Width > Width) (x, y, row) = (Gap, y + row + Gap, 0);
            places.Add((frame, x, y));
            x += frame.Width + Gap;
            row = Math.Max(row, frame.Height);
        }
        var sheet = new SKBitmap(Width, y + row + Gap);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0x70, 0x62, 0x9a));
        foreach (var (frame, left, top) in places)
            canvas.DrawBitmap(pages[frame.Page], new SKRect(frame.X, frame.Y, frame.X + frame.Width, frame.Y + frame.Height), new SKRect(left, top, left + frame.Width, top + frame.Height), SKSamplingOptions.Default);
        return sheet;
    }
}
