using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>Draws a whole puppet as one picture, in the first pose of a clip: for portraits.</summary>
sealed partial class StandingFigure(Art art, ArtFile file, SkeletonData data, Problems problems)
{
    [GeneratedRegex("(id=[\"']|href=\"#|url\\(#)")]
    private static partial Regex Names { get; }

    public (string Defs, string Body) Draw(string clip, params string[] skins)
    {
        var outfit = data.Wear(skins);
        var places = Pose(data, outfit, clip);
        var worn = SkinSource.Of(file, art.Find, problems).Where(s => skins.Contains(s.Name)).OrderBy(s => Array.IndexOf(skins, s.Name)).ToArray();
        var figure = new Figure(file, worn, problems);
        var (defs, body) = (new StringBuilder(), new StringBuilder());
        foreach (var name in data.Parts.OrderBy(p => outfit.Parts[data.PartIndex(p)].Z))
        {
            if (!figure.Parts.TryGetValue(name, out var part) || !part.IsDrawn) continue;
            var index = data.PartIndex(name);
            var drawn = figure.Draw(part, art.PaletteOf(Palette.Seasons[0]));
            var own = Own(drawn, name);
            defs.Append(own.Defs);
            body.Append(CultureInfo.InvariantCulture, $"<g transform=\"matrix({Text(places[index])})\">{own.Body}</g>");
        }
        return (defs.ToString(), body.ToString());
    }

    /// <summary>Adds the part's name to all ids in its SVG, so that they differ from those of other parts.</summary>
    public static (string Defs, string Body) Own((string Defs, string Body) drawn, string part) =>
        (Names.Replace(drawn.Defs, $"$1{part}-"), Names.Replace(drawn.Body, $"$1{part}-"));

    /// <summary>The place of each part at a time of the clip.</summary>
    public static Matrix3x2[] Pose(SkeletonData data, Outfit outfit, string clip, float time = 0)
    {
        var puppet = new Engine.Figure { Outfit = outfit, Pose = new PartPose[data.Parts.Length], Places = new Matrix3x2[data.Parts.Length] };
        Array.Fill(puppet.Pose, PartPose.Rest);
        (data.FindClip(clip, outfit) ?? data.Stance).Reader.Read(time, puppet);
        puppet.Resolve();
        return puppet.Places;
    }

    static string Text(Matrix3x2 m) => string.Join(',', ((float[])[m.M11, m.M12, m.M21, m.M22, m.M31, m.M32]).Select(v => Svg.Text(v)));
}
