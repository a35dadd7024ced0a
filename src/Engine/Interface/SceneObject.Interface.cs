namespace Wickward.Engine;

/// <summary>Keeps an object's rectangle and renderer at hand, since layout and drawing need them for every object in every frame.</summary>
public sealed partial class SceneObject
{
    UiRect? m_rect;
    Renderer? m_renderer;
    bool m_partsKnown;

    internal UiRect? UiRect
    {
        get
        {
            if (m_partsKnown) return m_rect;
            m_partsKnown = true;
            m_rect = Get<UiRect>();
            m_rect?.FindParts(m_components);
            m_renderer = null;
            foreach (var c in m_components)
                if (c is Renderer { Removed: false } and not WorldCanvas) m_renderer ??= (Renderer)c;
            return m_rect;
        }
    }

    /// <summary>Renderer of particles, trails and sprites between interface elements; valid after reading <see cref="UiRect"/>.</summary>
    internal Renderer? RendererOnCanvas => m_renderer;

    /// <summary>Whether the object is below a canvas, and so drawn with the interface and not with the world.</summary>
    internal bool IsOnCanvas
    {
        get
        {
            for (var o = this; o != null; o = o.m_parent)
                if (o.UiRect?.Canvas != null) return true;
            return false;
        }
    }

    /// <summary>Forgets what was kept, because a component was added or removed.</summary>
    internal void ForgetParts() => m_partsKnown = false;
}
