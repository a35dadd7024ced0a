using System.Collections;

namespace Wickward.Game;

/// <summary>A curtain: whoever goes through it stands somewhere else on the floor.</summary>
public sealed class ObjectTeleportMask : Component, IGate
{
    const float Rest = 2;

    /// <summary>Place on the floor where the hero comes out.</summary>
    Vector2 m_destination;
    /// <summary>Vanishes after one use.</summary>
    bool m_hasDestroy = true;
    BoxCollider m_collider = null!;
    string m_audioGo = "obj-teleport-mask-go";
    [Live] Routine? m_reactiveRoutine;

    protected override void Awake() => GameController.maskTeleClosedEvent += OnMaskClosed;

    public void UpdateDestination(Vector2 destination) => m_destination = destination;
    public Vector2 GetDestination() => m_destination;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsHero() || !m_collider.Enabled) return;
        m_collider.Enabled = false;
        SoundManager.PlaySound(m_audioGo);
        GameController.Teleport(m_destination);
        if (m_hasDestroy) Scene.Destroy(Object);
    }

    void OnMaskClosed(Vector2 destination)
    {
        if (!Object.ActiveInTree) return;
        m_reactiveRoutine?.Stop();
        m_reactiveRoutine = StartRoutine(Arm());
    }

    IEnumerator Arm()
    {
        yield return Wait.Seconds(Rest);
        m_collider.Enabled = true;
    }
}
