namespace Wickward.Game;

/// <summary>A box that scrapes over the ground: it stops soon after a push, so that it can be set down where it is needed.</summary>
public sealed class ObjectCrate : Component
{
    /// <summary>Speed that it loses in a second.</summary>
    float m_scrape = 22;
    Body m_body = null!;

    protected override void FixedUpdate()
    {
        var speed = m_body.Velocity;
        if (speed.X == 0 || !m_body.IsTouching(GameLayer.HeroGround)) return;
        m_body.Velocity = speed with { X = MathF.Sign(speed.X) * Math.Max(MathF.Abs(speed.X) - m_scrape * Time.Step, 0) };
    }
}
