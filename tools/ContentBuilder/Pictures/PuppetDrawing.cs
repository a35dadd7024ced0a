namespace Wickward.ContentBuilder;

/// <summary>A look of one part of a puppet: drawn by one skin, in the colours of one skin.</summary>
sealed record PuppetDrawing(Figure Figure, FigurePart Part, string Tones, string Key)
{
    /// <summary>Every look that any mix of skins can show, each once.</summary>
    public static IEnumerable<PuppetDrawing> All(Art art, ArtFile file, Problems problems)
    {
        var skins = SkinSource.Of(file, art.Find, problems);
        var known = new HashSet<(string, string, string)>();
        foreach (var mix in Mixes(file, skins))
        {
            var figure = new Figure(file, mix, problems);
            var tones = mix.LastOrDefault(s => s.HasTones)?.Name ?? "";
            foreach (var part in figure.Parts.Values)
            {
                if (!known.Add((part.Name, part.DrawnBy, tones))) continue;
                var name = part.DrawnBy == "" ? part.Name : $"{part.DrawnBy}.{part.Name}";
                yield return new(figure, part, tones, $"{file.Name}/{name}{(tones == "" || tones == part.DrawnBy ? "" : "@" + tones)}");
            }
        }
    }

    /// <summary>
    /// The mixes to draw: each skin alone, and each that recolours with each that only draws. Skins of the same further file are
    /// not worn together.
    /// </summary>
    static IEnumerable<SkinSource[]> Mixes(ArtFile file, List<SkinSource> skins)
    {
        yield return [];
        foreach (var skin in skins) yield return [skin];
        foreach (var tones in skins)
            foreach (var skin in skins)
                if (tones.HasTones && !skin.HasTones && (tones.File != skin.File || skin.File == file)) yield return [tones, skin];
    }
}
