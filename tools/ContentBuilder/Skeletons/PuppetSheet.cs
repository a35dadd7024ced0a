/*
 * Splits the puppet's name at "+" into a skeleton and the skins it wears, poses that outfit at
 * evenly spaced times, and draws each pose into its own column of one wide PNG. Write loads the
 * sprite pages once and passes them to Draw for every column. StandingFigure.Pose gives one matrix
 * per part, indexed like the outfit's parts, and Draw follows the draw order so that later parts
 * cover earlier ones.
 */
using System.Numerics;
using SkiaSharp;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Writes a sheet for looking at a built puppet: eight moments of a clip, put together from the pages as in the game.</summary>
static class PuppetSheet
{
    const int Width = 320, Height = 480, Frames = 8;

    /// <param name="output">the built content</param>
    /// <param name="puppet">"hero+class-1+weapon-1022"</param>
    public static int Write(string output, string puppet, string clip, string file)
    {
        Pictures.Open(output);
        var names = puppet.Split('+');
        var data = Pictures.GetSkeleton(names[0]);
        var outfit = data.Wear(names.AsSpan(1));
        using var bitmap = new SKBitmap(new SKImageInfo(Width * Frames, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        // Parts can share a page, and ToDictionary throws on a repeated key, hence Distinct.
        var pages = outfit.DrawOrder.Select(i => outfit.Parts[i].Picture!.Page).Distinct().ToDictionary(p => p, PictureSheet.Image);
        // An unknown clip gives length 0, so all columns show the same moment.
        var length = data.FindClip(clip, outfit)?.Duration ?? 0;
        // Dividing by Frames leaves out the clip's end: 2 s give 0, .25 and so on to 1.75.
        for (var i = 0; i < Frames; i++) Draw(canvas, outfit, StandingFigure.Pose(data, outfit, clip, length * i / Frames), pages, new(Width * (i + .5f), Height * .75f));
        canvas.Flush();
        using var stream = File.Create(file);
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
        return 0;
    }

    static void Draw(SKCanvas canvas, Outfit outfit, Matrix3x2[] places, Dictionary<SpritePage, SKBitmap> pages, Vector2 at)
    {
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        foreach (var part in outfit.DrawOrder)
        {
            var frame = outfit.Parts[part].Picture!;
            var m = places[part] * Matrix3x2.CreateTranslation(at);
            // Matrix3x2 multiplies row vectors and SKMatrix column vectors, so M21 and M12 change
            // places here.
            canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
            var from = new SKRect(frame.X, frame.Y, frame.X + frame.Width, frame.Y + frame.Height);
            var to = new SKRect(frame.Corner.X, frame.Corner.Y, frame.Corner.X + frame.Size.X, frame.Corner.Y + frame.Size.Y);
            canvas.DrawBitmap(pages[frame.Page], from, to, sampling);
        }
    }
}
