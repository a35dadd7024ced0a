using System.Numerics;

namespace Wickward.Engine;

/// <summary>What an element asks of the layout that it stands in.</summary>
public sealed partial class UiLayoutElement : Component
{
    bool m_ignore;
    Vector2 m_min, m_preferred = new(-1), m_flexible;

    /// <summary>Stands by its own anchors, as if there was no layout.</summary>
    public bool Ignore
    {
        get => m_ignore;
        set { m_ignore = value; Object?.UiRect?.Invalidate(); }
    }

    public Vector2 Min { get => m_min; set => Change(ref m_min, value); }
    /// <summary>Below 0 it is the element's own size, or that of its content.</summary>
    public Vector2 Preferred { get => m_preferred; set => Change(ref m_preferred, value); }
    /// <summary>Its part of the room that is left over.</summary>
    public Vector2 Flexible { get => m_flexible; set => Change(ref m_flexible, value); }

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Object?.UiRect?.Invalidate();
    }

    internal override void Attach() => Object.UiRect?.Invalidate();
    internal override void Detach() => Object.UiRect?.Invalidate();
}
