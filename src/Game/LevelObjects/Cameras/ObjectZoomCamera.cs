namespace Wickward.Game;

/// <summary>A zone in which the camera shows more or less of the place.</summary>
public sealed class ObjectZoomCamera : HeroZone
{
    float m_ratio = 1.5f, m_time = 2;

    protected override void HeroEntered() => GameController.ZoomCamera(m_ratio, m_time);
    protected override void HeroLeft() => GameController.ZoomCamera(1, m_time);
}
