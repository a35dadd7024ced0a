namespace Wickward.Game;

/// <summary>Walks, jumps and turns a figure as the player wishes: enough to look at a floor, without fights and without a run.</summary>
public sealed class Walker : Component
{
    float m_speed = 8;
    /// <summary>Rises without weight for so long, then flies on freely: 7.9 high.</summary>
    float m_jumpSpeed = 30, m_jumpSeconds = 0.113f;
    int m_jumps = 2;
    Body m_body = null!;
    Animator m_animator = null!;

    int m_jumped;
    bool m_wished;
    FloorView? m_floor;

    protected override void Awake() => Input.Pressed += OnPressed;
    protected override void OnDestroy() => Input.Pressed -= OnPressed;
    protected override void Start() => m_floor = Scene.First<FloorView>();

    void OnPressed(GameAction action) => m_wished |= action == GameAction.Jump;

    protected override void FixedUpdate()
    {
        var way = (Input.IsDown(GameAction.Right) ? 1 : 0) - (Input.IsDown(GameAction.Left) ? 1 : 0);
        m_body.Velocity = new(way * m_speed, m_body.Velocity.Y);
        var grounded = m_body.GroundNormal != Vector2.Zero && m_body.Velocity.Y <= 0.1f;
        if (grounded) m_jumped = 0;
        if (m_wished && m_jumped < m_jumps)
        {
            m_body.Rise(m_jumpSpeed, m_jumpSeconds);
            m_animator.SetInt("JumpIndex", m_jumped++);
            m_animator.SetTrigger("Jump");
        }
        m_wished = false;
        if (way != 0) Object.LocalScale = new(way, 1);
        m_animator.SetBool("IsGround", grounded);
        m_animator.SetFloat("SpeedX", Math.Abs(way) * m_speed);
        m_animator.SetFloat("SpeedY", m_body.Velocity.Y);
        if (m_floor.IsAlive() && m_body.Position.Y < m_floor.KillHeight) m_body.Position = m_floor.StartPlace;
    }
}
