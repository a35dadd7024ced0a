using System.Collections;

namespace Wickward.Game;

/// <summary>Shows a place of the floor once: when its key comes, or without a key when the hero touches it. Nothing hurts him meanwhile.</summary>
public sealed class STObjectTriggerVirtualCamera : KeyedObject
{
    float m_firstDelay, m_blendTime = 3, m_showTime = 3;
    VirtualCamera m_virtualCamera = null!;
    [Live] bool m_actived, m_holdsInput;

    protected override void OnKey(bool state, SceneObject? triggerSource)
    {
        if (state) Show();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!HasKey && other.Object.Tag == GameTag.PLAYER) Show();
    }

    void Show()
    {
        if (m_actived) return;
        m_actived = true;
        StartRoutine(IShow());
    }

    IEnumerator IShow()
    {
        m_holdsInput = true;
        GameController.ActiveInput(false);
        m_virtualCamera.Border = Object.GetInParents<FloorView>()?.Border;
        m_virtualCamera.BlendSeconds = m_blendTime;
        for (var time = 0f; time < m_firstDelay + m_blendTime + m_showTime; time += Time.Delta)
        {
            if (time >= m_firstDelay) m_virtualCamera.Object.SetActive(true);
            GameController.UpdatePlayerImmunity(true, false, 0, false);
            yield return null;
        }
        End();
    }

    /// <summary>Ends the view when the floor is left meanwhile.</summary>
    protected override void OnDisable() => End();

    void End()
    {
        if (!m_holdsInput) return;
        m_holdsInput = false;
        m_virtualCamera.Object.SetActive(false);
        GameController.UpdateBlendTime(1);
        LevelObjectTools.FreeHero();
    }
}
