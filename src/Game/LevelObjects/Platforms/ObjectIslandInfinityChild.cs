using System.Collections;

namespace Wickward.Game;

/// <summary>A board of a chain that all go the same way.</summary>
public sealed class ObjectIslandInfinityChild : Component
{
    const float ShakeTime = 0.5f;

    Spin m_gearAnimation = null!;
    SceneObject m_figure = null!;
    Body m_rigidbody = null!;
    [Live] ObjectInfinityIsland m_parent = null!;
    [Live] int m_targetIndex;
    [Live] bool m_moving;

    public void Init(ObjectInfinityIsland parent, int startIndex)
    {
        m_parent = parent;
        SetOut(startIndex);
    }

    void SetOut(int from)
    {
        m_targetIndex = (from + 1) % m_parent.worldNode.Length;
        m_moving = true;
        m_gearAnimation.Enabled = true;
    }

    protected override void FixedUpdate()
    {
        if (!m_moving) return;
        var target = m_parent.worldNode[m_targetIndex];
        var way = target - Object.Position;
        var step = m_parent.Speed * Time.Delta;
        if (way.Length() > step)
        {
            m_rigidbody.MoveTo(Object.Position + Vector2.Normalize(way) * step);
            return;
        }
        m_rigidbody.MoveTo(target);
        TargetNextPoint();
    }

    void TargetNextPoint()
    {
        if (m_parent.Loops || m_targetIndex < m_parent.worldNode.Length - 1)
        {
            m_targetIndex = (m_targetIndex + 1) % m_parent.worldNode.Length;
            return;
        }
        m_moving = false;
        m_gearAnimation.Enabled = false;
        m_figure.Shake(ShakeTime, 0.1f, 50);
        StartRoutine(VibrateComplete());
    }

    /// <summary>Drops its riders and begins anew at the first node.</summary>
    IEnumerator VibrateComplete()
    {
        yield return Wait.Seconds(ShakeTime);
        Object.Position = m_parent.worldNode[0];
        yield return null;
        SetOut(0);
    }
}
