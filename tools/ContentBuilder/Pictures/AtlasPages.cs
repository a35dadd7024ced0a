using System.Numerics;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Draws the pictures of a group, arranges them on pages and writes the pages with an index of places.</summary>
static class AtlasPages
{
    const int MaxSize = 4096;
    /// <summary>Room around pictures, enough for mipmaps down to quarter size.</summary>
    const int Room = 6;
    /// <summary>Room around pictures with an exact cut; filled with their border pixels, so that no seams show between them.</summary>
    const int Border = 8;

    /// <summary>Pixels from which on a picture has a page to itself, so that it takes memory only while it is shown.</summary>
    const int Large = 300 * 300;

    sealed class Place(Picture picture, Drawn drawn)
    {
        public readonly Picture Picture = picture;
        public readonly Drawn Drawn = drawn;
        public int Page, X, Y;
        public int Margin => Picture.Frame == null ? Room : Border;
        public string Set => Drawn.Width * Drawn.Height >= Large ? Picture.Keys[0] : Picture.Set;
        public int Width => Drawn.Width + 2 * Margin;
        public int Height => Drawn.Height + 2 * Margin;
    }

    public static void Make(string group, List<Picture> pictures, string folder)
    {
        var places = new Place[pictures.Count];
        Parallel.For(0, places.Length, i => places[i] = new(pictures[i], Easel.Draw(pictures[i])));
        var pages = new List<(int Width, int Height)>();
        foreach (var set in places.GroupBy(place => place.Set).OrderBy(set => set.Key, StringComparer.Ordinal)) Pack([.. set], pages);
        Directory.CreateDirectory(folder);
        Parallel.For(0, pages.Count, i =>
        {
            var pixels = new byte[pages[i].Width * pages[i].Height * 4];
            foreach (var place in places) if (place.Page == i) Put(place, pixels, pages[i].Width);
            PageFile.Write(Path.Combine(folder, $"{group}-{i}.page"), pixels);
        });
        WriteIndex(group, places, pages, Path.Combine(folder, Atlas.Index));
    }

    /// <summary>Arranges pictures on pages of several widths and keeps the result that wastes least.</summary>
    static void Pack(Place[] places, List<(int Width, int Height)> into)
    {
        var side = Math.Sqrt(places.Sum(p => (double)p.Width * p.Height));
        var least = places.Max(p => p.Width);
        var widths = Enumerable.Range(0, 8).Select(i => Math.Clamp((int)(side * (.8 + i * .06)) / 4 * 4, (least + 3) / 4 * 4, MaxSize)).Distinct();
        var tries = widths.AsParallel().Select(width => Pack(places, width)).ToArray();
        var (pages, spots) = tries.MinBy(t => (t.Pages.Count, t.Pages.Sum(p => (long)p.Width * p.Height)));
        for (var i = 0; i < places.Length; i++)
            (places[i].Page, places[i].X, places[i].Y) = (into.Count + spots[i].Page, spots[i].X + places[i].Margin, spots[i].Y + places[i].Margin);
        into.AddRange(pages);
    }

    static (List<(int Width, int Height)> Pages, (int Page, int X, int Y)[] Spots) Pack(Place[] places, int width)
    {
        var pages = new List<(int, int)>();
        var spots = new (int, int, int)[places.Length];
        var waiting = Enumerable.Range(0, places.Length).OrderByDescending(i => places[i].Height).ThenByDescending(i => places[i].Width).ToList();
        while (waiting.Count > 0)
        {
            var packer = new Packer(width, MaxSize);
            waiting.RemoveAll(i =>
            {
                if (!packer.Place(places[i].Width, places[i].Height, out var x, out var y)) return false;
                spots[i] = (pages.Count, x, y);
                return true;
            });
            pages.Add((width, (packer.Bottom + 3) / 4 * 4));
        }
        return (pages, spots);
    }

    static void Put(Place place, byte[] page, int width)
    {
        var drawn = place.Drawn;
        var around = place.Picture.Frame == null ? 0 : Border;
        for (var y = -around; y < drawn.Height + around; y++)
        {
            var row = drawn.Pixels.AsSpan(Math.Clamp(y, 0, drawn.Height - 1) * drawn.Width * 4, drawn.Width * 4);
            var at = ((place.Y + y) * width + place.X) * 4;
            row.CopyTo(page.AsSpan(at));
            for (var x = 1; x <= around; x++)
            {
                row[..4].CopyTo(page.AsSpan(at - x * 4));
                row[^4..].CopyTo(page.AsSpan(at + row.Length + (x - 1) * 4));
            }
        }
    }

    static void WriteIndex(string group, Place[] places, List<(int Width, int Height)> pages, string file)
    {
        using var writer = new BinaryWriter(File.Create(file));
        var frames = places.SelectMany(p => p.Picture.Keys.Select(key => (Frame(p, key), p.Page))).ToList();
        Atlas.WriteGroup(writer, group, [.. pages.Select((p, i) => ($"{group}-{i}.page", p.Width, p.Height))], frames);
    }

    static SpriteFrame Frame(Place place, string key)
    {
        var (picture, drawn) = (place.Picture, place.Drawn);
        var frame = picture.Frame;
        var scale = (float)picture.Scale;
        return new()
        {
            Key = key,
            X = place.X,
            Y = place.Y,
            Width = drawn.Width,
            Height = drawn.Height,
            Corner = frame == null ? new Vector2(drawn.Left, drawn.Top) / scale : new((float)frame[0], (float)frame[1]),
            Size = frame == null ? new Vector2(drawn.Width, drawn.Height) / scale : new((float)frame[2], (float)frame[3]),
            Borders = new((float)picture.Borders[0], (float)picture.Borders[1], (float)picture.Borders[2], (float)picture.Borders[3]),
            Speed = (float)picture.Speed,
            Every = (float)picture.Every,
        };
    }
}
