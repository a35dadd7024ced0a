namespace Wickward.Game;

/// <summary>A zone in which the camera shows more or less of the place.</summary>
public sealed class ObjectZoomCamera : Component
{
    float m_ratio = 1.5f, m_time = 2;
    int m_inside;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsHero() && m_inside++ == 0) GameController.ZoomCamera(m_ratio, m_time);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Tag == GameTag.PLAYER && --m_inside == 0) GameController.ZoomCamera(1, m_time);
    }
}
