using System.Collections;

namespace Wickward.Game;

/// <summary>A boulder that falls and rolls along the ground. It breaks on walls and on the hero.</summary>
public sealed class STEnemyPhysicBoulder : Component
{
    const float Ahead = 0.2f, Steep = 0.75f;

    Template m_fxExplosion = null!;
    bool m_autoDestroy = true;
    float m_timeDestroy = 10;
    Skeleton m_skeleton = null!;
    /// <summary>Bone of the part that rolls.</summary>
    string m_ball = "ball";
    CircleCollider m_collider = null!;
    STObjectDealDamage m_dealer = null!;
    LayerMask m_wallLayer = GameLayer.MonsterWall;
    string m_audioExplode = "obj-old-boulder-break", m_audioHitGround = "obj-old-boulder-land";
    LoopSound m_roll = null!;
    STMonsterBoulderTrail m_trail = null!;

    [Live] Body m_body = null!;
    [Live] int m_direction;
    [Live] float m_speed, m_turn;
    [Live] bool m_start, m_landed, m_broken;

    public bool isGrounded => m_body.GroundNormal != Vector2.Zero;
    /// <summary>Place where it touches the ground.</summary>
    public Vector2 bottomPos => Object.Position - new Vector2(0, m_collider.Radius);

    protected override void Awake()
    {
        m_body = Object.Need<Body>();
        m_dealer.onDamage += Break;
        m_skeleton.Posed += Turn;
    }

    /// <summary>Rolls to the right when it stands on a floor and was not thrown.</summary>
    protected override void Start()
    {
        if (m_start) return;
        m_dealer.UpdateDamage(MapBridge.GetTrapDamage(m_dealer.Damage), Object);
        Init(Vector2.UnitX, 5);
    }

    public void Init(Vector2 direction, float speed)
    {
        (m_direction, m_speed, m_start) = (Math.Sign(direction.X), speed, true);
        if (m_direction < 0) m_skeleton.Object.LocalScale *= new Vector2(-1, 1);
        m_trail.Init(this);
        if (m_autoDestroy) StartRoutine(IEnd());
    }

    IEnumerator IEnd()
    {
        yield return Wait.Seconds(m_timeDestroy);
        Break();
    }

    protected override void FixedUpdate()
    {
        if (!m_start) return;
        m_turn -= float.RadiansToDegrees(MathF.Abs(m_body.Velocity.X) * Time.Step / m_collider.Radius);
        m_roll.Enabled = isGrounded;
        if (isGrounded)
        {
            if (!m_landed) SoundManager.PlaySoundAt(m_audioHitGround, Object.Position);
            m_landed = true;
            m_body.Velocity = m_body.Velocity with { X = m_direction * m_speed };
        }
        var wall = Physics.Ray(Object.Position, new(m_direction, 0), m_collider.Radius + Ahead, m_wallLayer);
        if (wall.Hit && MathF.Abs(wall.Normal.X) > Steep) Break();
    }

    /// <summary>Turns the ball. Mirrored with the figure, so that it always rolls forwards.</summary>
    void Turn() => m_skeleton.Bone(m_ball).LocalRotation += m_turn;

    public void Break()
    {
        if (m_broken) return;
        m_broken = true;
        Scene.Instantiate(m_fxExplosion, Object.Parent, Object.Position);
        SoundManager.PlaySoundAt(m_audioExplode, Object.Position);
        Scene.Destroy(Object);
    }
}
