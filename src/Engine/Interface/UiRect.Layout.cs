using System.Numerics;

namespace Wickward.Engine;

/// <summary>Works out size and place of elements, only for those that changed and those that depend on them.</summary>
public sealed partial class UiRect
{
    /// <summary>Size after layout.</summary>
    Vector2 m_actual;
    /// <summary>True when size, place or children must be worked out again.</summary>
    bool m_dirty = true;
    /// <summary>True when something below is dirty; then it is true for all parents, too.</summary>
    bool m_dirtyBelow = true;

    internal void Invalidate()
    {
        m_dirty = true;
        // Parents with a layout depend on their children.
        var depends = true;
        for (var o = Object?.Parent; o != null; o = o.Parent)
        {
            if (o.UiRect is not { } rect) { depends = false; continue; }
            if (depends && rect.Layout != null) rect.m_dirty = true;
            else
            {
                depends = false;
                if (rect.m_dirtyBelow) return;
            }
            rect.m_dirtyBelow = true;
        }
    }

    internal static void InvalidateTree(SceneObject o)
    {
        if (o.UiRect is { } rect) rect.m_dirty = rect.m_dirtyBelow = true;
        var children = o.Children;
        for (var i = 0; i < children.Count; i++) InvalidateTree(children[i]);
    }

    /// <summary>Brings this element up to date, from the highest parent that changed.</summary>
    internal void Arrange()
    {
        UiRect? highest = null;
        for (var o = Object; o != null; o = o.Parent)
            if (o.UiRect is { m_dirty: true } rect) highest = rect;
        highest?.ArrangeFree();
    }

    /// <summary>Brings the whole tree below up to date, where something changed.</summary>
    internal void ArrangeTree()
    {
        if (m_dirty) ArrangeFree();
        else if (m_dirtyBelow) ArrangeChildren(false);
    }

    /// <summary>Arranges the element by its own anchors and size.</summary>
    void ArrangeFree()
    {
        if (Canvas is { IsOnScreen: true })
        {
            Settle(UiCanvas.Size);
            return;
        }
        var parent = Object.Parent?.UiRect;
        var (low, span) = parent == null ? default : (parent.Low, parent.m_actual);
        FollowAnchors(low, span);
        Settle(Fit(span * (m_anchorMax - m_anchorMin) + m_size));
    }

    /// <summary>Arranges the element as its parent's layout wants; the place is that of the lower left corner seen from the parent's pivot.</summary>
    internal void ArrangeIn(UiRect parent, Vector2 place, Vector2 size)
    {
        FollowAnchors(parent.Low, parent.m_actual);
        Object.LocalPosition = place + m_pivot * size;
        Settle(size);
    }

    void FollowAnchors(Vector2 low, Vector2 span)
    {
        var origin = low + span * (m_anchorMin + (m_anchorMax - m_anchorMin) * m_pivot);
        if (origin == m_origin) return;
        Object.LocalPosition += origin - m_origin;
        m_origin = origin;
    }

    /// <summary>
    /// Adapts the element to a new parent without moving it: anchors count from there now, and the size is kept. The parent must have been
    /// arranged before the element came, or that would have moved it.
    /// </summary>
    internal void Moor(Vector2 size)
    {
        if (Canvas is { IsOnScreen: true }) return;
        var parent = Object.Parent?.UiRect;
        var (low, span) = parent == null ? default : (parent.Low, parent.m_actual);
        m_origin = low + span * (m_anchorMin + (m_anchorMax - m_anchorMin) * m_pivot);
        m_size = size - span * (m_anchorMax - m_anchorMin);
        Invalidate();
    }

    void Settle(Vector2 size)
    {
        var spread = m_dirty || size != m_actual;
        m_actual = size;
        m_dirty = false;
        ArrangeChildren(spread);
    }

    void ArrangeChildren(bool spread)
    {
        if (!spread && !m_dirtyBelow) return;
        m_dirtyBelow = false;
        var arranged = spread && Layout is { Enabled: true };
        if (arranged) Layout!.Arrange(this);
        ArrangeBelow(Object, spread, arranged);
    }

    static void ArrangeBelow(SceneObject o, bool spread, bool arranged)
    {
        var children = o.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (child.UiRect is not { } rect) ArrangeBelow(child, spread, false);
            else if (arranged && UiLayout.Arranges(rect)) continue;
            else if (spread || rect.m_dirty) rect.ArrangeFree();
            else rect.ArrangeChildren(false);
        }
    }

    /// <summary>The size, replaced by that of the content on each axis that is set to fit.</summary>
    Vector2 Fit(Vector2 size)
    {
        if (Layout is { Enabled: true } layout)
        {
            if (layout.FitWidth) size.X = layout.PreferredWidth(this);
            if (layout.FitHeight) size.Y = layout.PreferredHeight(this, size.X);
        }
        else if (Text is { Enabled: true } text)
        {
            if (text.FitWidth) size.X = text.PreferredWidth;
            if (text.FitHeight) size.Y = text.HeightAt(size.X);
        }
        return size;
    }

    /// <summary>Width that the element wants in a layout.</summary>
    internal float PreferredWidth
    {
        get
        {
            var width = MathF.Max(m_size.X, 0);
            if (Element is { Enabled: true } element)
            {
                if (element.Preferred.X >= 0) return MathF.Max(element.Preferred.X, element.Min.X);
                width = MathF.Max(width, element.Min.X);
            }
            if (Layout is { Enabled: true, FitWidth: true } layout) return layout.PreferredWidth(this);
            return Text is { Enabled: true, FitWidth: true } text ? text.PreferredWidth : width;
        }
    }

    internal float PreferredHeight(float width)
    {
        var height = MathF.Max(m_size.Y, 0);
        if (Element is { Enabled: true } element)
        {
            if (element.Preferred.Y >= 0) return MathF.Max(element.Preferred.Y, element.Min.Y);
            height = MathF.Max(height, element.Min.Y);
        }
        if (Layout is { Enabled: true, FitHeight: true } layout) return layout.PreferredHeight(this, width);
        return Text is { Enabled: true, FitHeight: true } text ? text.HeightAt(width) : height;
    }
}
