namespace Wickward.Game;

/// <summary>A zone that has a camera of its own, which looks while the hero is inside.</summary>
public sealed class ObjectCameraPath : HeroZone
{
    VirtualCamera m_virtualCamera = null!;

    protected override void Start()
    {
        if (RLPlayerController.Current is { } hero) m_virtualCamera.Follow = hero.Object;
    }

    protected override void HeroEntered() => m_virtualCamera.Object.SetActive(true);
    protected override void HeroLeft() => m_virtualCamera.Object.SetActive(false);
}
