using System.Numerics;

namespace Wickward.Engine;

/// <summary>Breaking, measuring and drawing text. Lines are broken again only when text, style or room changed.</summary>
public sealed partial class UiText
{
    /// <summary>Factor on the size of a text between two tries to make it fit.</summary>
    const float Shrink = 0.94f;

    static readonly Color s_off = new(0.56f, 0.59f, 0.74f);
    static TextLayout? s_measure;

    TextLayout? m_layout;
    int m_version = 1, m_laidOut;
    Vector2 m_room;
    string m_language = "";
    Color m_drawn;

    /// <summary>Size of the text without a limit to its width.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            Break(new(float.PositiveInfinity));
            return m_layout!.Size;
        }
    }

    // A little wider than measured, so that rounding never breaks the last word off.
    internal float PreferredWidth => MathF.Ceiling(PreferredSize.X + 0.5f);

    internal float HeightAt(float width)
    {
        Break(new(width, float.PositiveInfinity));
        return MathF.Ceiling(m_layout!.Size.Y);
    }

    /// <summary>Place of the right edge of the first letters of a single line, seen from the pivot.</summary>
    internal float EdgeOf(int letters, string plain)
    {
        var measure = s_measure ??= new TextLayout();
        measure.Set(plain[..letters], Look(FontSize, default), float.PositiveInfinity, false);
        var before = measure.Size.X;
        measure.Set(plain, Look(FontSize, default), float.PositiveInfinity, false);
        var rect = Object.UiRect!;
        var left = m_align switch
        {
            TextAlign.Left => rect.Low.X,
            TextAlign.Right => rect.High.X - measure.Size.X,
            _ => (rect.Low.X + rect.High.X - measure.Size.X) / 2,
        };
        return left + before;
    }

    void Break(Vector2 room)
    {
        var color = UiPainter.TextIsOff ? s_off : Color.WithAlpha(1);
        if (m_laidOut == m_version && m_room == room && m_drawn == color && m_language == Texts.Language) return;
        m_laidOut = m_version;
        m_drawn = color;
        m_room = room;
        m_language = Texts.Language;
        m_layout ??= new TextLayout();
        var text = Texts.Resolve(m_text);
        var size = FontSize;
        while (true)
        {
            m_layout.Set(text, Look(size, color), room.X, m_wrap);
            var taken = m_layout.Size;
            if (m_minSize <= 0 || size <= m_minSize || (taken.X <= room.X + 0.5f && taken.Y <= room.Y + 0.5f)) return;
            // A single line shrinks in proportion; wrapped text may break otherwise, so smaller sizes are tried.
            var next = m_wrap ? size * Shrink : size * MathF.Min(room.X / taken.X, room.Y / taken.Y) * 0.999f;
            size = MathF.Max(next, m_minSize);
        }
    }

    protected internal override void Draw(Canvas canvas, Color tint)
    {
        if (m_text.Length == 0) return;
        var rect = Object.UiRect!;
        var (min, max) = (rect.Low, rect.High);
        Break(max - min);
        m_layout!.VisibleLetters = VisibleLetters;
        var at = new Vector2(
            m_align switch { TextAlign.Left => min.X, TextAlign.Right => max.X, _ => (min.X + max.X) / 2 },
            m_place switch { TextPlace.Bottom => min.Y, TextPlace.Top => max.Y, _ => (min.Y + max.Y) / 2 });
        canvas.Text(m_layout, Matrix3x2.CreateTranslation(at) * Object.DrawMatrix, LookOf(Color.White.WithAlpha(tint.A)));
    }
}
