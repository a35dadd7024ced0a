using System.Runtime.InteropServices;
using SkiaSharp;
using Svg.Skia;

namespace Wickward.ContentBuilder;

/// <summary>A drawn picture: RGBA with premultiplied alpha. Left and top are page pixels seen from the pivot.</summary>
sealed record Drawn(int Left, int Top, int Width, int Height, byte[] Pixels)
{
    public static readonly Drawn Nothing = new(0, 0, 1, 1, new byte[4]);
}

/// <summary>Draws plain SVG into pixels.</summary>
static class Easel
{
    /// <summary>Greatest distance in art pixels that a drawing may reach from its pivot.</summary>
    const int Reach = 3072;
    /// <summary>Art pixels in one pixel of the rough picture that finds where a drawing ends.</summary>
    const int Coarse = 16;

    /// <summary>Least alpha that counts for the size of a thing; fainter pixels are its glow.</summary>
    const int Solid = 60;

    public static Drawn Draw(Picture picture)
    {
        if (picture.Fit > 0) picture = Fitted(picture);
        var frame = picture.Frame;
        var box = frame ?? [-Reach, -Reach, 2 * Reach, 2 * Reach];
        using var svg = new SKSvg();
        svg.FromSvg($"<svg xmlns='http://www.w3.org/2000/svg' width='{Text(box[2])}' height='{Text(box[3])}' viewBox='{Text(box[0])} {Text(box[1])} {Text(box[2])} {Text(box[3])}'><defs>{picture.Defs}</defs>{picture.Body}</svg>");
        if (svg.Picture is not { } drawing) return Drawn.Nothing;
        var scale = picture.Scale;
        if (frame != null)
        {
            int width = (int)Math.Ceiling(box[2] * scale - .01), height = (int)Math.Ceiling(box[3] * scale - .01);
            return new((int)Math.Round(box[0] * scale), (int)Math.Round(box[1] * scale), width, height, Render(drawing, 0, 0, width, height, width / box[2], height / box[3]));
        }
        var size = 2 * Reach / Coarse;
        if (Ends(Render(drawing, 0, 0, size, size, 1.0 / Coarse, 1.0 / Coarse), size, size, 0) is not { } rough) return Drawn.Nothing;
        // One rough pixel more on each side, since thin ends may not show at that size.
        int left = (int)Math.Floor(((rough.Left - 1) * Coarse - Reach) * scale), top = (int)Math.Floor(((rough.Top - 1) * Coarse - Reach) * scale);
        int right = (int)Math.Ceiling(((rough.Right + 1) * Coarse - Reach) * scale), bottom = (int)Math.Ceiling(((rough.Bottom + 1) * Coarse - Reach) * scale);
        var pixels = Render(drawing, left + Reach * scale, top + Reach * scale, right - left, bottom - top, scale, scale);
        if (Ends(pixels, right - left, bottom - top, 1) is not { } exact) return Drawn.Nothing;
        // A clear rim, so that straight edges stay smooth when the picture is turned.
        return Cut(pixels, right - left, bottom - top, left, top, (exact.Left - 1, exact.Top - 1, exact.Right + 1, exact.Bottom + 1));
    }

    static Picture Fitted(Picture picture)
    {
        var free = Draw(new() { Keys = picture.Keys, Defs = picture.Defs, Body = picture.Body });
        var box = Ends(free.Pixels, free.Width, free.Height, Solid) ?? (0, 0, 1, 1);
        var frame = picture.Frame!;
        var scale = picture.Fit / Math.Max(box.Right - box.Left, box.Bottom - box.Top);
        double x = free.Left + (box.Left + box.Right) / 2.0, y = free.Top + (box.Top + box.Bottom) / 2.0;
        var place = $"translate({Text(frame[0] + frame[2] / 2)},{Text(frame[1] + frame[3] / 2)}) scale({Text(scale)}) translate({Text(-x)},{Text(-y)})";
        return new() { Keys = picture.Keys, Defs = picture.Defs, Body = $"<g transform='{place}'>{picture.Body}</g>", Scale = picture.Scale, Frame = frame };
    }

    static string Text(double value) => Svg.Text(value);

    static byte[] Render(SKPicture drawing, double left, double top, int width, int height, double scaleX, double scaleY)
    {
        var pixels = new byte[width * height * 4];
        var pin = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), pin.AddrOfPinnedObject(), width * 4);
            surface.Canvas.Translate(-(float)left, -(float)top);
            surface.Canvas.Scale((float)scaleX, (float)scaleY);
            surface.Canvas.DrawPicture(drawing);
            surface.Canvas.Flush();
        }
        finally { pin.Free(); }
        return pixels;
    }

    /// <summary>The box around all pixels with more than this alpha; right and bottom are just outside. Null when there are none.</summary>
    static (int Left, int Top, int Right, int Bottom)? Ends(byte[] pixels, int width, int height, int alpha)
    {
        int left = width, top = height, right = 0, bottom = 0;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                if (pixels[(y * width + x) * 4 + 3] <= alpha) continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = y + 1;
            }
        return right == 0 ? null : (left, top, right, bottom);
    }

    static Drawn Cut(byte[] pixels, int stride, int rows, int left, int top, (int Left, int Top, int Right, int Bottom) box)
    {
        int width = box.Right - box.Left, height = box.Bottom - box.Top;
        var cut = new byte[width * height * 4];
        int from = Math.Max(box.Left, 0), to = Math.Min(box.Right, stride);
        for (var y = Math.Max(box.Top, 0); y < Math.Min(box.Bottom, rows); y++)
            pixels.AsSpan((y * stride + from) * 4, (to - from) * 4).CopyTo(cut.AsSpan(((y - box.Top) * width + from - box.Left) * 4));
        return new(left + box.Left, top + box.Top, width, height, cut);
    }
}
