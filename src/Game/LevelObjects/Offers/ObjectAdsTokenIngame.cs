namespace Wickward.Game;

/// <summary>A token that vanishes when the hero takes it, and does nothing else.</summary>
public sealed class ObjectAdsTokenIngame : Component
{
    [Live] bool m_collected;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_collected || !other.IsHero()) return;
        m_collected = true;
        Scene.Destroy(Object);
    }
}
