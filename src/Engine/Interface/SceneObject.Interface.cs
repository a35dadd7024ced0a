namespace Wickward.Engine;

/// <summary>The short way from an object to its rectangle, since layout and drawing ask it for every object of every frame.</summary>
public sealed partial class SceneObject
{
    UiRect? m_rect;
    int m_rectCount = -1;

    internal UiRect? UiRect
    {
        get
        {
            if (m_rectCount == _components.Count) return m_rect;
            m_rectCount = _components.Count;
            m_rect = Get<UiRect>();
            m_rect?.FindParts(_components);
            return m_rect;
        }
    }

    /// <summary>A component came or went.</summary>
    internal void ForgetParts() => m_rectCount = -1;
}
