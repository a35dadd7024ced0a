using System.Globalization;

namespace Wickward.Engine;

/// <summary>Reading the tags of rich text.</summary>
public sealed partial class TextLayout
{
    /// <summary>Look of the letters that follow, by the tags that are open.</summary>
    struct Pen
    {
        public Color Color;
        public float Size, Lift;
        public bool Bold, Slanted, Capitals;
    }

    static readonly Stack<(string Tag, Pen Before)> s_open = new();

    /// <summary>Finds the picture of &lt;sprite name=...&gt; where the key alone does not.</summary>
    public static Func<string, SpriteFrame?> FindSprite { get; set; } = Pictures.Find;

    void Read(string text)
    {
        LetterCount = 0;
        s_open.Clear();
        var pen = new Pen { Color = m_style.Color, Size = m_style.Size };
        var usual = Fonts.Get(m_style.Font);
        var font = usual;
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (c == '<' && text.IndexOf('>', i) is > 0 and var end && ReadTag(text.AsSpan(i + 1, end - i - 1), ref pen))
            {
                font = pen.Bold ? Fonts.Get("Inter-Bold") : usual;
                i = end;
                continue;
            }
            if (c == '\r') continue;
            if (pen.Capitals) c = char.ToUpperInvariant(c);
            // The hard space of texts looks like any other but does not break.
            Add(pen, font).Char = c;
        }
    }

    ref TextLetter Add(in Pen pen, FontData font)
    {
        if (LetterCount == m_letters.Length) Array.Resize(ref m_letters, LetterCount * 2);
        ref var letter = ref m_letters[LetterCount++];
        letter = new() { Font = font, Size = pen.Size, Lift = pen.Lift, Color = pen.Color, Slant = pen.Slanted ? 0.2f : 0 };
        return ref letter;
    }

    /// <summary>Applies a tag; false when it is none but ordinary text in brackets.</summary>
    bool ReadTag(ReadOnlySpan<char> tag, ref Pen pen)
    {
        if (tag.StartsWith("/"))
        {
            // A closing tag also closes what was left open inside it: texts put together from parts are not always tidy.
            var name = tag[1..];
            var found = false;
            foreach (var (open, _) in s_open) found |= name.SequenceEqual(open);
            while (found && s_open.TryPop(out var last))
            {
                pen = last.Before;
                if (name.SequenceEqual(last.Tag)) break;
            }
            return found || name is "color" or "size" or "b" or "i" or "voffset" or "uppercase";
        }
        var before = pen;
        if (tag is "br") { Add(pen, Fonts.Get(m_style.Font)).Char = '\n'; return true; }
        if (tag.StartsWith("sprite")) return ReadSprite(tag[6..], pen);
        if (tag is "b") { pen.Bold = true; s_open.Push(("b", before)); return true; }
        if (tag is "i") { pen.Slanted = true; s_open.Push(("i", before)); return true; }
        if (tag is "uppercase") { pen.Capitals = true; s_open.Push(("uppercase", before)); return true; }
        if (tag.StartsWith("color=") || tag.StartsWith("#"))
        {
            if (!Palette.TryRead(tag[(tag.IndexOf('=') + 1)..].Trim('"'), out var color)) return false;
            pen.Color = color;
            s_open.Push(("color", before));
            return true;
        }
        if (tag.StartsWith("size="))
        {
            if (!Length(tag[5..], m_style.Size, out var size)) return false;
            pen.Size = size;
            s_open.Push(("size", before));
            return true;
        }
        if (tag.StartsWith("voffset="))
        {
            if (!Length(tag[8..], pen.Size, out var lift)) return false;
            pen.Lift = lift;
            s_open.Push(("voffset", before));
            return true;
        }
        return false;
    }

    /// <summary>Reads "30", "80%" or "0.2em".</summary>
    static bool Length(ReadOnlySpan<char> text, float size, out float length)
    {
        var share = text.EndsWith("%") ? size / 100 : text.EndsWith("em") ? size : 1;
        if (!float.TryParse(text.TrimEnd("%em "), NumberStyles.Float, CultureInfo.InvariantCulture, out length)) return false;
        length *= share;
        return true;
    }

    bool ReadSprite(ReadOnlySpan<char> rest, in Pen pen)
    {
        var cut = rest.IndexOf('=');
        if (cut < 0) return false;
        var name = rest[(cut + 1)..].Trim(" \"\\").ToString();
        if (name == "0" && m_style.Icon != "") name = m_style.Icon;
        if (FindSprite(name) is { } frame)
        {
            // A picture keeps its own colours; only its fading follows the text.
            ref var letter = ref Add(pen, Fonts.Get(m_style.Font));
            letter.Sprite = frame;
            letter.Color = Color.White.WithAlpha(pen.Color.A);
        }
        else Log.Once($"warning: text \"{m_text}\": no picture '{name}'{Spelling.Hint(name, Pictures.Keys)}");
        return true;
    }
}
