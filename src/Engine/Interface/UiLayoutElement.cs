using System.Numerics;

namespace Wickward.Engine;

/// <summary>Wishes of an element to the layout around it.</summary>
public sealed partial class UiLayoutElement : Component
{
    bool m_ignore;
    Vector2 m_min, m_preferred = new(-1), m_flexible;

    /// <summary>Places the element by its own anchors, as if there were no layout.</summary>
    public bool Ignore
    {
        get => m_ignore;
        set { m_ignore = value; Object?.UiRect?.Invalidate(); }
    }

    public Vector2 Min { get => m_min; set => Change(ref m_min, value); }
    /// <summary>Wanted size; below 0 the element's own, or that of its content.</summary>
    public Vector2 Preferred { get => m_preferred; set => Change(ref m_preferred, value); }
    /// <summary>Share in the room that is left.</summary>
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
