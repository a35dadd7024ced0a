namespace Wickward.Game;

/// <summary>Colours pictures of a cut-scene whenever it is switched on.</summary>
public sealed class ChangeBackgroundColor : Component
{
    Color m_targetColor = Color.White;
    float m_changeTime = 1;
    Renderer[] m_renderers = [];

    protected override void OnEnable()
    {
        foreach (var renderer in m_renderers) renderer.Tint(m_targetColor, m_changeTime);
    }

    /// <summary>Leaves out the way to the new colour, for a scene that is cut short.</summary>
    public void Hurry()
    {
        foreach (var renderer in m_renderers)
        {
            Tweens.Kill(renderer);
            renderer.Color = m_targetColor;
        }
    }
}
