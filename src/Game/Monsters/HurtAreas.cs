namespace Wickward.Game;

/// <summary>Draws a frame around everything that hurts at this moment, and a thin one around the hero, for looking at fights. What is drawn and what hurts must be the same.</summary>
public sealed class HurtAreas : Renderer
{
    readonly List<DamageByTouch> m_hurting = [];
    readonly List<Collider> m_shapes = [];
    readonly Vector2[] m_corners = new Vector2[5];

    protected override void Awake() => Order = 1000;

    public override (Vector2 Min, Vector2 Max) Bounds => (new(-10000), new(10000));

    protected override void Draw(Canvas canvas)
    {
        m_hurting.Clear();
        Scene.All(m_hurting);
        foreach (var thing in m_hurting)
        {
            if (!thing.IsActiveAndEnabled) continue;
            m_shapes.Clear();
            thing.Object.GetAll(m_shapes);
            foreach (var shape in m_shapes)
                if (shape.Enabled) Frame(canvas, shape, 0.12f, new(1, 1, 0, 1));
        }
        if (RLPlayerController.Current?.Get<BoxCollider>() is { } hero) Frame(canvas, hero, 0.05f, Color.White);
    }

    void Frame(Canvas canvas, Collider shape, float width, Color color)
    {
        var (min, max) = shape.Bounds;
        (m_corners[0], m_corners[1], m_corners[2], m_corners[3]) = (min, new(min.X, max.Y), max, new(max.X, min.Y));
        m_corners[4] = min;
        canvas.Line(m_corners, width, Matrix3x2.Identity, color, color, -1);
    }
}
