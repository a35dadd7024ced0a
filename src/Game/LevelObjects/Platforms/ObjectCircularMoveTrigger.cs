namespace Wickward.Game;

/// <summary>Calls a group of flying stones when the hero comes for the first time.</summary>
public sealed class ObjectCircularMoveTrigger : Component
{
    ObjectCircularMove[] m_childs = [];
    bool m_childUseMyParams, m_clockwise;
    float m_speed = 3, m_centerOffset = 3;
    Vector2 startPos;
    [Live] bool m_actived;

    protected override void Start()
    {
        if (!m_childUseMyParams) return;
        foreach (var child in m_childs) child.UpdateParams(startPos, m_speed, m_centerOffset, m_clockwise);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_actived || !other.IsHero()) return;
        m_actived = true;
        foreach (var child in m_childs)
        {
            child.Object.SetActive(true);
            child.StartMove();
        }
    }
}
