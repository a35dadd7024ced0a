using System.Collections.Concurrent;
using Raylib_cs;

namespace Wickward.Engine;

/// <summary>Atlas pages as textures: read at their first use, a few inside the frame and the rest in the background; let go when long unused.</summary>
static class PageTextures
{
    /// <summary>Bytes of textures above which unused pages are let go.</summary>
    const long Enough = 80L << 20;
    /// <summary>Bytes that a frame may read at once without a stutter, so that most pictures are there when they are first needed.</summary>
    const long Quickly = 6L << 20;
    const double UnusedSeconds = 10;

    static readonly ConcurrentQueue<(SpritePage Page, PagePixels? Pixels)> s_read = new();
    static readonly List<SpritePage> s_loaded = [];
    static Task s_reader = Task.CompletedTask;
    static double s_now;
    static long s_inFrame;

    /// <summary>Pages that are on the graphics card now.</summary>
    public static IReadOnlyList<SpritePage> Loaded => s_loaded;

    /// <summary>True while there is a window; without one nothing is read.</summary>
    public static bool Works { get; set; }

    /// <summary>Reads every page inside the call, so that a recorded run shows the same on every machine.</summary>
    public static bool AtOnce { get; set; }

    public static bool Use(SpritePage page, out uint texture)
    {
        texture = page.Texture;
        page.LastUse = s_now;
        if (texture != 0) return true;
        if (page.IsReading || !Works) return false;
        if (AtOnce || s_inFrame + page.Bytes <= Quickly)
        {
            s_inFrame += page.Bytes;
            Upload(page, Read(page));
            texture = page.Texture;
            return texture != 0;
        }
        Begin(page);
        return false;
    }

    /// <summary>Reads in the background, one page after the other: each takes memory until the graphics card has it.</summary>
    static void Begin(SpritePage page)
    {
        page.IsReading = true;
        s_reader = s_reader.ContinueWith(_ => s_read.Enqueue((page, Read(page))), TaskScheduler.Default);
    }

    /// <summary>The pixels of the page; null when the file is broken.</summary>
    static PagePixels? Read(SpritePage page)
    {
        try { return new(page); }
        catch (Exception e)
        {
            // The page stays empty: a missing picture must not end the game.
            Log.Error(page.File, e);
            return null;
        }
    }

    /// <summary>Once a frame: hands the pages that were read to the graphics card and lets unused ones go.</summary>
    public static void Advance(double now)
    {
        s_now = now;
        for (s_inFrame = 0; s_inFrame < Quickly && s_read.TryDequeue(out var next); s_inFrame += next.Page.Bytes) Upload(next.Page, next.Pixels);
        long size = 0;
        foreach (var page in s_loaded) size += page.Bytes;
        for (var i = 0; i < s_loaded.Count && size > Enough; i++)
        {
            if (now - s_loaded[i].LastUse < UnusedSeconds) continue;
            size -= s_loaded[i].Bytes;
            Unload(i--);
        }
    }

    static unsafe void Upload(SpritePage page, PagePixels? pixels)
    {
        // A broken page is not read again.
        page.IsReading = pixels == null;
        if (pixels == null) return;
        const int smaller = 0x2801, larger = 0x2800, acrossX = 0x2802, acrossY = 0x2803;
        const int betweenSteps = 0x2703, linear = 0x2601, edge = 0x812F;
        const PixelFormat format = PixelFormat.UncompressedR8G8B8A8;
        page.Texture = Rlgl.LoadTexture(pixels.First, page.Width, page.Height, format, 1);
        pixels.Dispose();
        if (page.Texture == 0) return;
        int steps;
        Rlgl.GenTextureMipmaps(page.Texture, page.Width, page.Height, format, &steps);
        Rlgl.TextureParameters(page.Texture, smaller, betweenSteps);
        Rlgl.TextureParameters(page.Texture, larger, linear);
        Rlgl.TextureParameters(page.Texture, acrossX, edge);
        Rlgl.TextureParameters(page.Texture, acrossY, edge);
        s_loaded.Add(page);
    }

    static void Unload(int index)
    {
        Rlgl.UnloadTexture(s_loaded[index].Texture);
        s_loaded[index].Texture = 0;
        s_loaded.RemoveAt(index);
    }

    /// <summary>Forgets all textures, which a closing window takes with it.</summary>
    public static void Forget()
    {
        Works = false;
        foreach (var page in s_loaded) page.Texture = 0;
        s_loaded.Clear();
    }
}
