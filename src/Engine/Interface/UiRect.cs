using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The rectangle of an interface element on the canvas of 1920 x 1080 units (y up, origin in the middle of the parent's anchors).
/// Anchors are shares of the parent's rectangle; with equal anchors <see cref="Size"/> is the size, else it is added to the span.
/// </summary>
public sealed partial class UiRect : Component
{
    Vector2 m_anchorMin = new(0.5f);
    Vector2 m_anchorMax = new(0.5f);
    Vector2 m_pivot = new(0.5f);
    Vector2 m_size = new(100);
    /// <summary>
    /// Place of <see cref="Anchored"/> zero, seen from the parent's pivot. The place itself is kept only in the object, so that its
    /// tweens work.
    /// </summary>
    Vector2 m_origin;

    public Vector2 AnchorMin { get => m_anchorMin; set => Change(ref m_anchorMin, value); }
    public Vector2 AnchorMax { get => m_anchorMax; set => Change(ref m_anchorMax, value); }
    public Vector2 Pivot { get => m_pivot; set => Change(ref m_pivot, value); }
    public Vector2 Size { get => m_size; set => Change(ref m_size, value); }

    /// <summary>Sets both anchors at once, for elements of a fixed size.</summary>
    [Shorthand]
    public Vector2 Anchor { get => m_anchorMin; set { AnchorMin = value; AnchorMax = value; } }

    /// <summary>Place of the pivot, seen from the anchors.</summary>
    public Vector2 Anchored
    {
        get => Object.LocalPosition - m_origin;
        set => Object.LocalPosition = m_origin + value;
    }

    /// <summary>The rectangle seen from the pivot, after layout.</summary>
    public (Vector2 Min, Vector2 Max) Rect
    {
        get
        {
            Arrange();
            return (Low, Low + m_actual);
        }
    }

    public Vector2 ActualSize
    {
        get
        {
            Arrange();
            return m_actual;
        }
    }

    /// <summary>Place of the pivot on the canvas.</summary>
    [Live]
    public Vector2 CanvasPosition
    {
        get
        {
            Arrange();
            return UiCanvas.PointOn(this, Object.Position);
        }
        set
        {
            Arrange();
            Object.Position = UiCanvas.PointFrom(this, value);
        }
    }

    public bool Contains(Vector2 canvasPoint)
    {
        Arrange();
        return Covers(UiCanvas.PointFrom(this, canvasPoint));
    }

    /// <summary>Whether the rectangle covers a point of the scene; to be used only when the layout is up to date.</summary>
    internal bool Covers(Vector2 point)
    {
        var at = Object.ToLocal(point) - Low;
        return at.X >= 0 && at.Y >= 0 && at.X <= m_actual.X && at.Y <= m_actual.Y;
    }

    /// <summary>Lower left corner seen from the pivot.</summary>
    internal Vector2 Low => -m_pivot * m_actual;
    internal Vector2 High => Low + m_actual;

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Invalidate();
    }

    internal override void Attach() => Invalidate();
    internal override void Detach() => Invalidate();
    internal override void Reparented() => Invalidate();
}
