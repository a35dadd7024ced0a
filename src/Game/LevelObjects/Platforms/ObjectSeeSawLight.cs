namespace Wickward.Game;

/// <summary>A seesaw with a lamp under each end.</summary>
public sealed class ObjectSeeSawLight : ObjectSeesaw
{
    SceneObject m_leftLight = null!, m_rightLight = null!;

    public override void UpdateSize()
    {
        base.UpdateSize();
        var end = m_box.Size.X / 2 - 0.5f;
        m_leftLight.LocalPosition = new(-end, 0);
        m_rightLight.LocalPosition = new(end, 0);
    }
}
