using System.Numerics;

namespace Wickward.Engine;

/// <summary>Arranges its children: rows, columns or a grid. Hidden children take no room.</summary>
public sealed partial class UiLayout : Component
{
    LayoutKind m_kind;
    Vector2 m_spacing, m_align = new(0.5f), m_cell = new(100);
    Vector4 m_padding;
    int m_columns;
    bool m_stretchWidth, m_stretchHeight, m_fitWidth, m_fitHeight, m_reverse;

    public LayoutKind Kind { get => m_kind; set => Change(ref m_kind, value); }
    public Vector2 Spacing { get => m_spacing; set => Change(ref m_spacing, value); }
    /// <summary>Room inside the edges: left, top, right, bottom.</summary>
    public Vector4 Padding { get => m_padding; set => Change(ref m_padding, value); }
    /// <summary>Place of the children when room is left: 0 = left or bottom, 1 = right or top.</summary>
    public Vector2 Align { get => m_align; set => Change(ref m_align, value); }
    /// <summary>Size of a grid's cells.</summary>
    public Vector2 Cell { get => m_cell; set => Change(ref m_cell, value); }
    /// <summary>Cells in a grid's row; 0 = as many as fit.</summary>
    public int Columns { get => m_columns; set => Change(ref m_columns, value); }
    /// <summary>Makes the children fill the whole width.</summary>
    public bool StretchWidth { get => m_stretchWidth; set => Change(ref m_stretchWidth, value); }
    public bool StretchHeight { get => m_stretchHeight; set => Change(ref m_stretchHeight, value); }
    /// <summary>Makes the rectangle as wide as its children.</summary>
    public bool FitWidth { get => m_fitWidth; set => Change(ref m_fitWidth, value); }
    public bool FitHeight { get => m_fitHeight; set => Change(ref m_fitHeight, value); }
    /// <summary>Arranges the last child first.</summary>
    public bool Reverse { get => m_reverse; set => Change(ref m_reverse, value); }

    /// <summary>Arranges now, for code that reads places right after a change.</summary>
    public void Refresh()
    {
        if (Object.UiRect is not { } rect) return;
        rect.Invalidate();
        rect.Arrange();
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Object?.UiRect?.Invalidate();
    }

    internal override void Attach() => Object.UiRect?.Invalidate();
    internal override void Detach() => Object.UiRect?.Invalidate();

    /// <summary>Whether a child gets a place; hidden ones and empty labels take no room, not even a gap.</summary>
    internal static bool Arranges(UiRect child) =>
        child is { Enabled: true, Object.ActiveSelf: true, Text: not { FitWidth: true, Text: "" } } && child.Element is not { Enabled: true, Ignore: true };

    Vector2 PaddingSum => new(m_padding.X + m_padding.Z, m_padding.Y + m_padding.W);

    void Collect(UiRect own, List<UiRect> into)
    {
        var children = own.Object.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[m_reverse ? children.Count - 1 - i : i].UiRect is { } child && Arranges(child)) into.Add(child);
    }

    internal void Arrange(UiRect own)
    {
        var children = Scratch<UiRect>.Take();
        Collect(own, children);
        if (children.Count > 0)
        {
            // The upper left corner.
            var corner = own.Low + new Vector2(m_padding.X, own.High.Y - own.Low.Y - m_padding.Y);
            var room = own.High - own.Low - PaddingSum;
            if (m_kind == LayoutKind.Grid) ArrangeGrid(own, children, corner, room);
            else ArrangeLine(own, children, corner, room);
        }
        Scratch<UiRect>.Give(children);
    }
}
