namespace Wickward.Game;

/// <summary>Stays where another object is, without turning or growing with it.</summary>
public sealed class FollowObject : Component
{
    Vector2 m_offset;
    SceneObject? m_targetFollow;

    public void UpdateOffset(Vector2 offset) => m_offset = offset;

    /// <summary>Jumps there at once.</summary>
    public void UpdateTarget(SceneObject target)
    {
        m_targetFollow = target;
        FixedUpdate();
    }

    protected override void FixedUpdate()
    {
        if (m_targetFollow.IsAlive()) Object.Position = m_targetFollow.Position + m_offset;
    }
}
