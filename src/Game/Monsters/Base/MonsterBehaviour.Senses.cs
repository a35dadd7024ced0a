namespace Wickward.Game;

/// <summary>Which way it looks, and what lies before its feet.</summary>
public abstract partial class MonsterBehaviour
{
    protected float m_flipTime = 0.12f, m_wallCheckExtension = 0.4f;
    protected Ease m_flipEase = Ease.InBack;

    [Live] protected int m_direction = 1;
    [Live] protected Vector2 m_baseScale;
    [Live] Tween? m_flipTween;

    (Vector2 Middle, Vector2 Half) Box
    {
        get
        {
            var (min, max) = m_collider.Bounds;
            return ((min + max) / 2, (max - min) / 2);
        }
    }

    protected void UpdateDirection()
    {
        var to = HeroPlace.X >= Object.Position.X ? 1 : -1;
        if (to != m_direction) ReverseDirection();
    }

    protected void ReverseDirection()
    {
        m_direction = -m_direction;
        m_flipTween?.Complete();
        m_flipTween = Tweens.Value(Object.LocalScale.X, m_baseScale.X * m_direction, m_flipTime, Turn).SetEase(m_flipEase).SetTarget(Object);
    }

    void Turn(float x) => Object.LocalScale = Object.LocalScale with { X = x };

    /// <summary>Something stands in the way that is no slope.</summary>
    protected bool CheckWall()
    {
        var (middle, half) = Box;
        var ahead = new Vector2(m_direction, 0);
        var wall = Physics.Ray(middle, ahead, half.X + m_wallCheckExtension, GameLayer.MonsterWall);
        return wall.Hit && MathF.Abs(wall.Normal.X) > 0.8f;
    }

    /// <summary>The ground ends before its feet.</summary>
    protected bool CheckAbyss()
    {
        var (middle, half) = Box;
        return !Physics.Ray(new(middle.X + (half.X + 0.1f) * m_direction, middle.Y), -Vector2.UnitY, half.Y + 0.7f, GameLayer.MonsterGround).Hit;
    }

    protected bool CheckGrounded() => m_isAirborneMonster || m_body.GroundNormal != Vector2.Zero;
}
