namespace Wickward.Game;

/// <summary>A place that notices the hero: from the first of his colliders that comes in to the last that leaves.</summary>
public abstract class HeroZone : Component
{
    [Live] int m_inside;

    /// <summary>The hero, known as soon as he has come once.</summary>
    [Live] protected SceneObject Hero { get; private set; } = null!;
    protected bool IsHeroInside => m_inside > 0;

    protected abstract void HeroEntered();
    protected virtual void HeroLeft() { }

    protected sealed override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != GameTag.PLAYER || m_inside++ > 0) return;
        Hero = other.Object;
        HeroEntered();
    }

    protected sealed override void OnTriggerExit(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && --m_inside == 0) HeroLeft();
    }
}
