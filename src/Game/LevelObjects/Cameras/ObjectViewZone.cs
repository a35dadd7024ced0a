namespace Wickward.Game;

/// <summary>A zone with a view: its object is switched on for as long as the hero is there.</summary>
public sealed class ObjectViewZone : HeroZone
{
    SceneObject m_view = null!;

    protected override void HeroEntered() => m_view.SetActive(true);
    protected override void HeroLeft() => m_view.SetActive(false);
}
