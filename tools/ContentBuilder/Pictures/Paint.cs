using System.Text;
using System.Xml.Linq;
using Wickward.Engine;

namespace Wickward.ContentBuilder;

/// <summary>How a part is coloured: tones exchanged in order, and a share of ink that darkens far limbs.</summary>
sealed record PartLook(string File, string Part, List<Dictionary<string, string>> Swaps, double Dim);

/// <summary>
/// Turns shapes with data attributes for tone, limb, blade, eyes or glow into plain SVG with light and gradients.
/// Used for one picture, in which equal gradients are written once.
/// </summary>
sealed class Paint(Palette palette, PartLook look, Problems problems)
{
    readonly Dictionary<string, int> m_gradients = [];
    readonly StringBuilder m_defs = new();
    readonly StringBuilder m_body = new();

    public string Defs => m_defs.ToString();
    public string Body => m_body.ToString();

    /// <summary>Draws a shape with all inside it.</summary>
    public void Add(XElement shape, double[] shift) => Shape(m_body, shape, shift);

    void Shape(StringBuilder into, XElement shape, double[] shift)
    {
        var tag = shape.Name.LocalName;
        var plain = new Dictionary<string, string>();
        var data = new Dictionary<string, string>();
        foreach (var attribute in shape.Attributes())
        {
            if (attribute.IsNamespaceDeclaration) continue;
            var name = attribute.Name.LocalName;
            if (name.StartsWith("data-", StringComparison.Ordinal)) data[name[5..]] = attribute.Value;
            else plain[name] = attribute.Value;
        }
        if (data.ContainsKey("area") || tag is "style" or "title" or "desc") return;
        if (data.TryGetValue("shift", out var own)) shift = Svg.Numbers(own);

        if (data.TryGetValue("limb", out var limb)) Limb(into, Svg.Numbers(limb), Number("y2"), data.GetValueOrDefault("tone", "soot"));
        else if (data.TryGetValue("blade", out var blade)) Blade(into, Svg.Numbers(blade), Number("y1"), Number("y2"), data.GetValueOrDefault("tone", "blade"));
        else if (data.TryGetValue("eyes", out var eyes)) Eyes(into, Svg.Numbers(eyes), Svg.Value(data.GetValueOrDefault("r"), 2), Tone(data.GetValueOrDefault("flat", "harm"))[0]);
        else if (data.TryGetValue("glow", out var glow))
            Glow(into, Number("cx"), Number("cy"), Number("rx", Number("r")), Number("ry", Number("r")), Tone(glow)[0], Number("opacity", .6));
        else if (data.TryGetValue("tone", out var tone)) Stamps(into, tag, plain, tone, shift);
        else
        {
            if (data.TryGetValue("flat", out var flat))
            {
                var colours = Tone(flat);
                plain["fill"] = colours[0] == colours[1] ? colours[0] : Gradient(Downwards, (0, colours[0], null), (1, colours[1], null));
            }
            if (data.TryGetValue("line", out var line))
            {
                plain.TryAdd("fill", "none");
                plain.TryAdd("stroke-linecap", "round");
                plain.TryAdd("stroke-linejoin", "round");
                plain["stroke"] = Tone(line)[0];
            }
            var inner = new StringBuilder();
            foreach (var child in shape.Elements()) Shape(inner, child, shift);
            Svg.Element(into, tag, plain, inner.ToString());
        }

        double Number(string name, double otherwise = 0) => Svg.Value(plain.GetValueOrDefault(name), otherwise);
    }

    /// <summary>Top, bottom and rim colour of a tone, after the part's exchanges and dimming.</summary>
    string[] Tone(string name)
    {
        foreach (var swap in look.Swaps) name = swap.GetValueOrDefault(name, name);
        if (!palette.Has(name))
        {
            problems.Add(look.File, look.Part, $"no colour or tone '{name}' in {Palette.File}{Spelling.Hint(name, palette.Names)}");
            name = "white";
        }
        var tone = palette[name];
        var ink = palette["ink"][0];
        return look.Dim == 0 ? tone : [Palette.Mix(tone[0], ink, look.Dim), Palette.Mix(tone[1], ink, look.Dim), Palette.Mix(tone[2], ink, look.Dim)];
    }

    const string Downwards = "x1='0' y1='0' x2='0' y2='1'";
    const string Across = "x1='0' y1='0' x2='1' y2='0'";
    const string Round = "";

    string Gradient(string box, params ReadOnlySpan<(double At, string Colour, double? Strength)> stops)
    {
        var kind = box == Round ? "radialGradient" : "linearGradient";
        var body = new StringBuilder().Append(box).Append('>');
        foreach (var stop in stops)
        {
            body.Append("<stop offset='").Append(Svg.Text(stop.At)).Append("' stop-color='").Append(stop.Colour).Append('\'');
            if (stop.Strength is { } strength) body.Append(" stop-opacity='").Append(Svg.Text(strength)).Append('\'');
            body.Append("/>");
        }
        var text = body.ToString();
        if (!m_gradients.TryGetValue(text, out var id))
        {
            m_gradients[text] = id = m_gradients.Count;
            m_defs.Append($"<{kind} id='g{id}' {text}</{kind}>");
        }
        return $"url(#g{id})";
    }

    /// <summary>Draws a lit form: the shape in rim light, then the same shape in its body gradient, moved a little.</summary>
    void Stamps(StringBuilder into, string tag, Dictionary<string, string> plain, string name, double[] shift)
    {
        var tone = Tone(name);
        plain["fill"] = Gradient(Downwards, (0, tone[2], null), (.75, tone[0], null), (1, tone[1], null));
        Svg.Element(into, tag, plain);
        plain["fill"] = Gradient(Downwards, (0, tone[0], null), (1, tone[1], null));
        plain["transform"] = $"translate({Svg.Text(shift[0])},{Svg.Text(shift[1])}) {plain.GetValueOrDefault("transform")}".Trim();
        Svg.Element(into, tag, plain);
    }

    /// <summary>Draws a limb, lit along the front edge only, so that bent joints show no line.</summary>
    void Limb(StringBuilder into, double[] widths, double length, string name)
    {
        var tone = Tone(name);
        double start = widths[0] / 2, end = widths[^1] / 2, l = length;
        var middle = widths.Length > 2 ? widths[1] / 2 : start * .55 + end * .45;
        List<(double X, double Y)> edge =
            [(start, 0), (start, l * .2), (middle, l * .25), (middle, l * .5), (middle, l * .75), (end, l * .8), (end, l)];
        List<(double X, double Y)> body = [.. edge, (end, l + end * 1.3), (-end, l + end * 1.3), (-end, l)];
        for (var i = edge.Count - 2; i >= 0; i--) body.Add((-edge[i].X, edge[i].Y));
        body.AddRange([(-start, -start * 1.3), (start, -start * 1.3), (start, 0)]);
        var light = new List<(double X, double Y)>(edge);
        for (var i = edge.Count - 1; i >= 0; i--)
        {
            var inner = (edge[i].X - (i is > 0 and < 6 ? 1.7 : 0), edge[i].Y);
            if (i == edge.Count - 1) light.AddRange([edge[i], inner]);
            light.Add(inner);
        }
        var across = Gradient(Across, (0, Palette.Mix(tone[0], tone[1], .95), null), (1, Palette.Mix(tone[0], tone[1], .4), null));
        var front = Gradient(Downwards, (0, tone[2], null), (1, Palette.Mix(tone[0], tone[2], .2), null));
        Svg.Element(into, "path", [new("d", Svg.Curve(body)), new("fill", across)]);
        Svg.Element(into, "path", [new("d", Svg.Curve(light)), new("fill", front)]);
    }

    /// <summary>Draws a blade with one lit and one dark half.</summary>
    void Blade(StringBuilder into, double[] size, double from, double to, string name)
    {
        var tone = Tone(name);
        var dark = Tone("blade_shade")[0];
        var half = size[0] / 2;
        Svg.Element(into, "path", [new("d", Side(-half)), new("fill", Gradient(Downwards, (0, tone[0], null), (1, tone[1], null)))]);
        Svg.Element(into, "path", [new("d", Side(half)), new("fill", Gradient(Downwards, (0, Palette.Mix(tone[0], dark, .58), null), (1, Palette.Mix(tone[1], dark, .74), null)))]);

        string Side(double x) => $"M0,{Svg.Text(from)} H{Svg.Text(x)} L{Svg.Text(x * 1.15)},{Svg.Text(to - size[1])} L0,{Svg.Text(to)}Z";
    }

    void Eyes(StringBuilder into, double[] places, double r, string colour)
    {
        for (var i = 0; i + 1 < places.Length; i += 2)
        {
            Glow(into, places[i], places[i + 1], r * 6, r * 6, colour, .8);
            Ellipse(into, places[i], places[i + 1], r * 1.5, r, colour);
            Ellipse(into, places[i], places[i + 1], r * .7, r * .5, palette["harm_hot"][0]);
        }
    }

    void Glow(StringBuilder into, double x, double y, double rx, double ry, string colour, double strength) =>
        Ellipse(into, x, y, rx, ry, Gradient(Round, (0, colour, strength), (.35, colour, strength * .42), (1, colour, 0)));

    static void Ellipse(StringBuilder into, double x, double y, double rx, double ry, string fill) =>
        Svg.Element(into, "ellipse", [new("cx", Svg.Text(x)), new("cy", Svg.Text(y)), new("rx", Svg.Text(rx)), new("ry", Svg.Text(ry)), new("fill", fill)]);
}
