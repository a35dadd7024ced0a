using System.Numerics;
using System.Runtime.Intrinsics;

namespace Wickward.Engine;

/// <summary>Text with outline and shadow.</summary>
public sealed partial class Canvas
{
    /// <summary>A laid out text, aligned at the origin of the matrix.</summary>
    public void Text(TextLayout text, in Matrix3x2 matrix, in Look look)
    {
        if (m_hidden > 0 || text.LetterCount == 0 || text.VisibleLetters <= 0) return;
        if (!FontTexture.Use(out var texture)) return;
        ref readonly var style = ref text.Style;
        var letters = text.Letters[..Math.Min(text.LetterCount, text.VisibleLetters)];
        var m = matrix * m_view;
        // Everything below all letters first: an outline must not lie on the letter before.
        if (style.Shadow.A > 0)
        {
            var moved = Matrix3x2.CreateTranslation(style.ShadowOffset) * m;
            Letters(letters, texture, moved, look, style, style.Shadow, style.OutlineWidth, softness: 0.12f);
        }
        if (style.Outline.A > 0 && style.OutlineWidth > 0) Letters(letters, texture, m, look, style, style.Outline, style.OutlineWidth, 0);
        Letters(letters, texture, m, look, style, null, 0, 0);
        foreach (ref readonly var letter in letters)
        {
            if (letter.Sprite == null) continue;
            var (min, max) = TextLayout.SpriteBox(letter);
            Sliced(letter.Sprite, min, max, matrix, look with { Tint = look.Tint * letter.Color });
        }
    }

    void Letters(ReadOnlySpan<TextLetter> letters, uint texture, in Matrix3x2 m, in Look look, in TextStyle style, Color? color, float width, float softness)
    {
        var page = Fonts.Page;
        var grey = Math.Max(look.Grey, Grey);
        var right = new Vector2(m.M11, m.M12);
        var up = new Vector2(m.M21, m.M22);
        foreach (ref readonly var letter in letters)
        {
            if (letter.Sprite != null || letter.Char == '\n') continue;
            ref readonly var glyph = ref letter.Font.Get(letter.Char);
            if (glyph.IsEmpty) continue;
            // The page knows distances only near the letters; a wider outline would show the box around each letter.
            var edge = Math.Max(page.Edge - width / letter.Size / page.Range, 0.04f + softness / 2);
            var tint = color is { } c ? c with { A = c.A * letter.Color.A } : letter.Color;
            var bytes = new VertexLook
            {
                Tint = VertexLook.Pack(tint * look.Tint, look.Additive),
                Rest = VertexLook.Pack(Vector128.Create(edge, softness, grey, 0)),
            };
            var x = letter.Place.X + glyph.Left * letter.Size * style.Stretch;
            var wide = (glyph.Right - glyph.Left) * letter.Size * style.Stretch;
            var high = (glyph.Top - glyph.Bottom) * letter.Size;
            var y = letter.Place.Y + glyph.Top * letter.Size;
            var lean = right * (letter.Slant * high);
            Put(m_list.Take(4, texture, DrawProgram.Text), m.Translation + right * (x + letter.Slant * glyph.Top * letter.Size) + up * y, right * wide, -up * high - lean,
                new((float)glyph.X / page.Width, (float)glyph.Y / page.Height,
                    (float)(glyph.X + glyph.Width) / page.Width, (float)(glyph.Y + glyph.Height) / page.Height), bytes);
        }
    }
}
