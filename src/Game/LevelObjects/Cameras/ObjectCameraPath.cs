namespace Wickward.Game;

/// <summary>A zone that has a camera of its own, which looks while the hero is inside.</summary>
public sealed class ObjectCameraPath : Component
{
    VirtualCamera m_virtualCamera = null!;
    int m_inside;

    protected override void Start()
    {
        if (Scene.First<RLPlayerController>() is { } hero) m_virtualCamera.Follow = hero.Object;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsHero() && m_inside++ == 0) m_virtualCamera.Object.SetActive(true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && --m_inside == 0) m_virtualCamera.Object.SetActive(false);
    }
}
