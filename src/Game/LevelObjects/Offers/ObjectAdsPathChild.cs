namespace Wickward.Game;

/// <summary>Sees the hero come and sends its offer on.</summary>
public sealed class ObjectAdsPathChild : Component
{
    ObjectAdsPath m_parent = null!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsHeroBody()) m_parent.MoveToNextPoint();
    }
}
