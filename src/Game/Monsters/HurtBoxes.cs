namespace Wickward.Game;

/// <summary>Draws around everything that hurts the hero at this moment, and around himself; red while he has just been struck. To compare with what is seen.</summary>
public sealed class HurtBoxes : Renderer
{
    const int Corners = 24;
    const float Told = 0.3f;

    readonly List<DamageByTouch> m_hurting = [];
    readonly List<Collider> m_shapes = [];
    readonly Vector2[] m_line = new Vector2[Corners + 1];
    double m_struckUntil;

    public override (Vector2 Min, Vector2 Max) Bounds => (new(-9999), new(9999));

    protected override void OnEnable() => GameController.hitPlayerEvent += OnHit;

    void OnHit(DamageDealerInfo hit) => m_struckUntil = Time.Now + Told;

    protected override void Draw(Canvas canvas)
    {
        m_hurting.Clear();
        Scene.All(m_hurting);
        foreach (var thing in m_hurting)
        {
            m_shapes.Clear();
            thing.Object.GetAll(m_shapes);
            if (thing.IsActiveAndEnabled) Ring(canvas, new(1, 0.2f, 0.2f));
        }
        if (RLPlayerController.Current is not { } hero) return;
        m_shapes.Clear();
        hero.Object.GetAll(m_shapes);
        Ring(canvas, Time.Now < m_struckUntil ? new(1, 0, 0) : new(0.4f, 1, 0.4f));
    }

    void Ring(Canvas canvas, Color color)
    {
        foreach (var shape in m_shapes)
        {
            if (!shape.Enabled) continue;
            var (min, max) = shape.Bounds;
            for (var i = 0; i <= Corners; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
                // A box has its corners where the circle would be widest.
                var way = shape is CircleCollider ? new Vector2(cos, sin) : new(Math.Clamp(cos * 1.5f, -1, 1), Math.Clamp(sin * 1.5f, -1, 1));
                m_line[i] = (min + max) / 2 + way * (max - min) / 2;
            }
            canvas.Line(m_line, 0.08f, Matrix3x2.Identity, color, color);
        }
    }
}
