namespace Wickward.Game;

/// <summary>Tells other objects, by rows in data, what touches this one.</summary>
public sealed class Trigger2DHelper : Component
{
    /// <summary>Layers that count; none = all.</summary>
    LayerMask m_layerMask;
    List<TriggerHandler> m_triggerEnterHandlers = [], m_triggerExitHandlers = [], m_triggerStayHandlers = [];
    List<TriggerHandler> m_collisionEnterHandlers = [], m_collisionExitHandlers = [], m_collisionStayHandlers = [];

    protected override void OnTriggerEnter(Collider other) => Relay(m_triggerEnterHandlers, other, other);
    protected override void OnTriggerExit(Collider other) => Relay(m_triggerExitHandlers, other, other);
    protected override void OnTriggerStay(Collider other) => Relay(m_triggerStayHandlers, other, other);
    protected override void OnCollisionEnter(Collision collision) => Relay(m_collisionEnterHandlers, collision.Other, collision);
    protected override void OnCollisionExit(Collision collision) => Relay(m_collisionExitHandlers, collision.Other, collision);
    protected override void OnCollisionStay(Collision collision) => Relay(m_collisionStayHandlers, collision.Other, collision);

    void Relay(List<TriggerHandler> handlers, Collider other, object what)
    {
        if (m_layerMask != 0 && !m_layerMask.Has(other.Object.Layer)) return;
        foreach (var handler in handlers) handler.Call(what);
    }
}
