namespace Wickward.Game;

/// <summary>The dark spot below whoever is in the air: it stays on the ground and tells how high he is.</summary>
public sealed class GroundShadow : Component
{
    const float Highest = 6;

    SpriteRenderer m_renderer = null!;
    [Live] Vector2 m_size;

    protected override void Awake()
    {
        m_renderer ??= Object.Need<SpriteRenderer>();
        m_size = Object.LocalScale;
    }

    protected override void LateUpdate()
    {
        var from = Object.Parent!.DrawPosition + new Vector2(0, 0.3f);
        var ground = Physics.Ray(from, -Vector2.UnitY, Highest, GameLayer.MonsterGround);
        m_renderer.Enabled = ground.Hit;
        if (!ground.Hit) return;
        var near = 1 - ground.Distance / Highest;
        Object.Position = ground.Point;
        Object.LocalScale = m_size * (0.5f + near / 2);
        m_renderer.Color = Color.White.WithAlpha(near);
    }
}
