using System.Collections;

namespace Wickward.Game;

/// <summary>A camera that looks at its place some time after it is switched on.</summary>
public sealed class ObjectVirtualCamera : Component
{
    float m_firstDelay;
    SceneObject m_virtualCamera = null!;

    protected override void OnEnable()
    {
        m_virtualCamera.SetActive(false);
        StartRoutine(Show());
    }

    IEnumerator Show()
    {
        yield return Wait.Seconds(m_firstDelay);
        m_virtualCamera.SetActive(true);
    }
}
