namespace Wickward.Game;

/// <summary>The outline of a round thing, in straight pieces, clockwise from its right side.</summary>
public sealed class ShapeCircle : Component
{
    float m_radius = 5;

    public Vector2[] Points
    {
        get
        {
            var points = new Vector2[(int)(360 / (2 / m_radius * 60))];
            for (var i = 0; i < points.Length; i++)
            {
                var (sin, cos) = MathF.SinCos(-MathF.Tau * i / points.Length);
                points[i] = new Vector2(cos, sin) * m_radius;
            }
            return points;
        }
    }
}
