namespace Wickward.Game;

/// <summary>Marks an older platform: it takes along what lies on it, of the layers that it names.</summary>
public class PlatformCatcher : Component
{
    LayerMask m_layerMask = GameLayer.Riders;

    protected override void Awake() => Object.Need<Body>().Riders = m_layerMask;
}
