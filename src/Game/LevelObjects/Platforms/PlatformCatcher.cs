namespace Wickward.Game;

/// <summary>Marks an older platform: it takes along what lies on it, of the layers that it names.</summary>
public class PlatformCatcher : Component
{
    LayerMask m_layerMask = 1 << GameLayer.Player | 1 << GameLayer.Box | 1 << GameLayer.Monster | 1 << GameLayer.Pickup | 1 << GameLayer.Strikable;

    protected override void Awake() => Object.Need<Body>().Riders = m_layerMask;
}
