namespace Wickward.Game;

/// <summary>Marks a platform that carries who stands on it. Shots that are fired from it fly free of its movement.</summary>
public sealed class STPlatformCatcher : Component
{
    LayerMask m_contactFilter = GameLayer.Riders;

    protected override void Awake() => Object.Need<Body>().Riders = m_contactFilter;
}
