/*
 * Turns a puppet's drawing into skeleton data: part names become indices, groups become the
 * figure's own parts or those of skins, and data attributes become the parts' settings. Read must
 * run before AddPictures, because it fills the list of names that gives each part its index, and
 * AddPictures looks parts up in that list. Clips are read last, over the finished parts and skins.
 * Mistakes in the source are collected in the shared problems while reading goes on.
 */
using System.Numerics;
using System.Text.Json;
using System.Xml.Linq;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Reads the parts and skins of a puppet from its drawing. <see cref="PictureList"/> makes the pictures, under the same keys.</summary>
sealed class SkeletonSource(Art art, ArtFile file, Problems problems)
{
    /// <summary>
    /// A name's position here is the part's index everywhere in the data, so names may only be
    /// appended, never sorted or removed.
    /// </summary>
    readonly List<string> m_parts = [];

    /// <summary>Reads parts, skins and clips, without the keys of pictures.</summary>
    public SkeletonData Read()
    {
        var data = ReadParts();
        // A puppet without clips is complete once its parts are read.
        if (file.Clips == null) return data;
        var place = Path.ChangeExtension(file.Place, ArtFile.ClipEnding);
        try
        {
            using var json = JsonDocument.Parse(file.Clips, Json.Options);
            new ClipSource(place, json.RootElement, data, problems).Read();
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or KeyNotFoundException or IndexOutOfRangeException)
        {
            // Malformed JSON or a value of the wrong kind becomes a problem of the clip file, and
            // the data read up to then is still returned.
            problems.Add(place, "", e.Message);
        }
        return data;
    }

    SkeletonData ReadParts()
    {
        var skins = SkinSource.Of(file, art.Find, problems);
        // All names are registered before any part is built, since "parent" and "copy" may name a
        // part that comes later in the drawing or only in a skin. The figure's own parts come
        // first and so get the lowest indices.
        foreach (var group in file.Groups) if (group.Attribute("data-skin") == null) Know(Name(group));
        foreach (var part in skins.SelectMany(s => s.Groups).Elements()) Know(Name(part));

        var data = new SkeletonData { Key = file.Name, Parts = [.. m_parts] };
        var figure = new SkinData { Parts = [.. file.Groups.Where(g => g.Attribute("data-skin") == null).Select(Part)] };
        // A skin's Index is its place in this list.
        data.SetSkins(figure, [.. skins.Select((s, i) => new SkinData { Name = s.Name, Index = i, Recolours = s.HasTones, Parts = [.. s.Groups.Elements().Select(Part)] })]);
        return data;
    }

    /// <summary>Adds the keys of the pictures for each part in every skin and colour.</summary>
    public void AddPictures(SkeletonData data)
    {
        foreach (var drawing in PuppetDrawing.All(art, file, problems))
        {
            // Parts that draw nothing get no picture key.
            if (!drawing.Part.IsDrawn) continue;
            data.m_pictures[new((short)m_parts.IndexOf(drawing.Part.Name), Skin(drawing.Part.DrawnBy), Skin(drawing.Tones))] = drawing.Key;
        }

        // Gives -1 for a name that is not among the skins.
        short Skin(string name) => (short)Array.IndexOf(data.Skins, name);
    }

    void Know(string name)
    {
        // Several skins may draw the same part; it keeps the index of its first appearance.
        if (!m_parts.Contains(name)) m_parts.Add(name);
    }

    /// <summary>
    /// Drops what stands before the first dot, so "coat.arm_front" and "arm_front" are the same
    /// part. Without an id the name is empty.
    /// </summary>
    static string Name(XElement part) => ((string?)part.Attribute("id") ?? "").Split('.', 2)[^1];

    PartData Part(XElement part)
    {
        var name = Name(part);
        return new()
        {
            Part = m_parts.IndexOf(name),
            Parent = Other("parent"),
            CopyOf = Other("copy"),
            At = Data("at") is { } at ? Vector(Svg.Numbers(at)) : null,
            Z = Number("z"),
            Bend = Number("bend"),
            Sole = Data("sole") is { } sole && Svg.Numbers(sole) is [var heel, var toe, var deep] ? new((float)heel, (float)toe, (float)deep) : null,
            Draws = Data("copy") == null || part.HasElements,
            Areas = [.. part.Elements().Where(s => s.Attribute("data-area") != null).Select(Area)],
        };

        string? Data(string key) => (string?)part.Attribute("data-" + key);
        float? Number(string key) => Data(key) is { } text ? (float)Svg.Value(text) : null;
        int? Other(string key)
        {
            if (Data(key) is not { } other) return null;
            var index = m_parts.IndexOf(other);
            // An unknown name is reported and then treated as if the attribute were absent, so no
            // index of -1 gets into the data.
            if (index < 0) problems.Add(file.Place, name, $"data-{key} names '{other}', which is no part{Spelling.Hint(other, m_parts)}");
            return index < 0 ? null : index;
        }
    }

    static PartArea Area(XElement shape)
    {
        var min = new Vector2(Number("x"), Number("y"));
        // The drawing gives a corner and a size, the data keeps two corners: x 10 and width 30
        // become 10 and 40.
        return new() { Name = (string)shape.Attribute("data-area")!, Min = min, Max = min + new Vector2(Number("width"), Number("height")) };

        float Number(string name) => (float)Svg.Value((string?)shape.Attribute(name));
    }

    static Vector2 Vector(double[] values) => new((float)values[0], (float)values[1]);
}
