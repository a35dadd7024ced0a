namespace Wickward.Engine;

/// <summary>The short way from an object to its rectangle, since layout and drawing ask it for every object of every frame.</summary>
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

    /// <summary>Particles, trails and sprites between interface elements; known after <see cref="UiRect"/> was asked.</summary>
    internal Renderer? RendererOnCanvas => m_renderer;

    /// <summary>Drawn with the interface and not with the world.</summary>
    internal bool IsOnCanvas
    {
        get
        {
            for (var o = this; o != null; o = o.m_parent)
                if (o.UiRect?.Canvas != null) return true;
            return false;
        }
    }

    /// <summary>A component came or went.</summary>
    internal void ForgetParts() => m_partsKnown = false;
}
