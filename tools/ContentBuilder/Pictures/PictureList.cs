using System.Text;

namespace Wickward.ContentBuilder;

/// <summary>The pictures of a drawing. Equal drawings are one picture with several keys.</summary>
sealed class PictureList(Art art, string season, Problems problems)
{
    readonly Dictionary<string, Picture> m_byText = [];

    public List<Picture> Pictures { get; } = [];

    public void Add(ArtFile file)
    {
        if (file.OnlySkins) return;
        if (file.Kind == ArtKind.Puppet) AddPuppet(file);
        else AddParts(file);
    }

    void AddParts(ArtFile file)
    {
        var figure = new Figure(file, [], problems);
        foreach (var part in figure.Parts.Values)
        {
            if (!part.IsDrawn) continue;
            var key = file.Kind switch
            {
                ArtKind.Icons => part.Name,
                ArtKind.Tiles => $"{season}/{file.Name}/{part.Name}",
                ArtKind.Background when file.Name == season => $"{season}/background/{part.Name}",
                _ => $"{file.Name}/{part.Name}",
            };
            Add(key, figure, part, Resolution.Of(file, part.Name), file.Kind == ArtKind.Icons ? [-48, -48, 96, 96] : null);
        }
    }

    void AddPuppet(ArtFile file)
    {
        foreach (var drawing in PuppetDrawing.All(art, file, problems))
        {
            if (drawing.Part.IsDrawn) Add(drawing.Key, drawing.Figure, drawing.Part, Resolution.Of(file, drawing.Part.Name), null);
        }
    }

    void Add(string key, Figure figure, FigurePart part, double scale, double[]? frame)
    {
        var (defs, body) = figure.Draw(part, art.PaletteOf(season));
        var own = part["frame"] is { } text ? Svg.Numbers(text) : frame;
        var borders = part["slice"] is { } slice ? Svg.Numbers(slice) : [0, 0, 0, 0];
        var identity = new StringBuilder(defs).Append(body).Append(scale).AppendJoin(',', own ?? []).Append('/').AppendJoin(',', borders).ToString();
        if (m_byText.TryGetValue(identity, out var known))
        {
            known.Keys.Add(key);
            return;
        }
        var picture = new Picture
        {
            Keys = [key],
            Defs = defs,
            Body = body,
            Scale = scale,
            Frame = own,
            Borders = borders,
            Speed = Svg.Value(part["speed"]),
            Once = part["once"] == "1",
        };
        m_byText[identity] = picture;
        Pictures.Add(picture);
    }
}
