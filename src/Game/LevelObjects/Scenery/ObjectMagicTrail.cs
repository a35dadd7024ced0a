namespace Wickward.Game;

/// <summary>A thread of light from one thing to another, for as long as both are there.</summary>
public sealed class ObjectMagicTrail : Component
{
    /// <summary>Degrees a second, so few that it follows a quick thing with a swing.</summary>
    const float Turning = 700;

    SceneObject? m_start, m_end;
    [Live] float m_baseScaleY;

    protected override void Awake() => m_baseScaleY = Object.LocalScale.Y;

    protected override void LateUpdate()
    {
        if (!m_start.IsAlive() || !m_end.IsAlive())
        {
            Scene.Destroy(Object);
            return;
        }
        var way = m_end.Position - m_start.Position;
        Object.Position = m_start.Position;
        Object.LocalScale = new(Math.Max(2 * way.Length() - 1, 0), m_baseScaleY);
        var turn = MathF.IEEERemainder(MathF.Atan2(way.Y, way.X) * (180 / MathF.PI) - Object.Rotation, 360);
        Object.Rotation += Math.Clamp(turn, -Turning * Time.Delta, Turning * Time.Delta);
    }
}
