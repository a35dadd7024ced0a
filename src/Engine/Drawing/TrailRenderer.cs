using System.Numerics;

namespace Wickward.Engine;

/// <summary>A band that stays behind a moving object and fades from its end.</summary>
public sealed class TrailRenderer : Renderer
{
    readonly List<(Vector2 Place, double Born)> m_points = [];
    Vector2[] m_drawn = new Vector2[32];

    /// <summary>Seconds after which a point of the trail is gone.</summary>
    public float Seconds { get; set; } = 0.3f;
    public float Width { get; set; } = 0.3f;
    public float EndWidth { get; set; }
    public Color EndColor { get; set; } = Color.Clear;
    /// <summary>Distance between two points; shorter is smoother.</summary>
    public float Step { get; set; } = 0.15f;
    /// <summary>While false the trail runs out and no new one begins.</summary>
    public bool Emitting { get; set; } = true;

    public void Clear() => m_points.Clear();

    protected internal override void OnEnable() => Clear();

    protected internal override void LateUpdate()
    {
        var now = Time.Now;
        var gone = 0;
        while (gone < m_points.Count && now - m_points[gone].Born > Seconds) gone++;
        if (gone > 0) m_points.RemoveRange(0, gone);
        var here = Object.DrawPosition;
        if (Emitting && (m_points.Count == 0 || Vector2.Distance(m_points[^1].Place, here) >= Step)) m_points.Add((here, now));
    }

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            Vector2 min = Object.DrawPosition, max = min;
            foreach (var (place, _) in m_points)
            {
                min = Vector2.Min(min, place);
                max = Vector2.Max(max, place);
            }
            return (min - new Vector2(Width / 2), max + new Vector2(Width / 2));
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        if (m_points.Count == 0) return;
        if (m_drawn.Length < m_points.Count + 1) m_drawn = new Vector2[m_points.Count * 2];
        var count = 0;
        // From the object back to the oldest place.
        if (Emitting) m_drawn[count++] = Object.DrawPosition;
        for (var i = m_points.Count - 1; i >= 0; i--) m_drawn[count++] = m_points[i].Place;
        var left = (float)Math.Clamp(1 - (Time.Now - m_points[^1].Born) / Seconds, 0, 1);
        canvas.Line(m_drawn.AsSpan(0, count), Width * left, Matrix3x2.Identity, Color, EndColor == Color.Clear ? Color.WithAlpha(0) : EndColor, EndWidth);
    }
}
