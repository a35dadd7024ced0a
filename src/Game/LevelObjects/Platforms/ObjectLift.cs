namespace Wickward.Game;

/// <summary>
/// A lift as wide as its shaft. It goes up while the hero rides, and comes for him wherever he waits below it: nobody is left behind,
/// and nobody waits for it long.
/// </summary>
public sealed class ObjectLift : Component, ISized
{
    const float Overhead = 16, Standing = 0.1f, Brake = 6, Roof = 5;

    float speed = 40;
    /// <summary>Lower and upper end of its way, seen from where it stands at first.</summary>
    Vector2[] localNodes = [Vector2.Zero];
    EdgeCollider m_deck = null!;
    float m_width = 12;
    [Live] RLPlayerController? m_hero;
    [Live] Vector2 m_low, m_high;
    [Live] float m_speed;
    LoopSound m_hum = null!;
    string m_audioStop = "obj-lift-stop";
    /// <summary>Cables from its roof up to the ceiling of the shaft.</summary>
    SpriteRenderer[] m_cables = [];
    [Live] float m_ceiling;
    Body m_body = null!;

    protected override void Awake()
    {
        m_body = Object.Need<Body>();
        (m_low, m_high) = (Object.ToWorld(localNodes[0]), Object.ToWorld(localNodes[^1]));
    }

    protected override void Start()
    {
        m_ceiling = Object.Position.Y + Object.Headroom();
        Hang();
    }

    void Hang()
    {
        var length = Math.Max(m_ceiling - Object.Position.Y - Roof, 0);
        foreach (var cable in m_cables)
        {
            cable.Size = cable.Size with { Y = length };
            cable.Object.LocalPosition = cable.Object.LocalPosition with { Y = Roof + length / 2 };
        }
    }

    /// <summary>Grows the picture with the shaft; posts and lamps keep their distance from its walls.</summary>
    public void SetSize(float size)
    {
        var wider = (size - m_width) / 2;
        m_width = size;
        m_deck.Points = [new(-size / 2, 0), new(size / 2, 0)];
        foreach (var part in Object.Children)
        {
            part.LocalPosition += new Vector2(wider * Math.Sign(part.LocalPosition.X), 0);
            if (part.Get<SpriteRenderer>() is { Size.X: > 1 } picture) picture.Size = picture.Size with { X = size };
        }
    }

    protected override void FixedUpdate()
    {
        if ((m_hero ??= RLPlayerController.Current) is not { } hero) return;
        var to = hero.Object.Position - Object.Position;
        var way = to.Y < -Standing ? -1 : MathF.Abs(to.X) < m_width / 2 && to.Y < Overhead ? 1 : 0;
        var rest = way > 0 ? m_high.Y - Object.Position.Y : way < 0 ? Object.Position.Y - m_low.Y : 0;
        // Starts and stops softly, as a lift does.
        var wanted = way * Math.Min(speed * LevelObjectTools.SpeedUnit, MathF.Sqrt(Math.Max(2 * Brake * rest, 0)));
        m_speed += Math.Clamp(wanted - m_speed, -Brake * Time.Step, Brake * Time.Step);
        if (rest <= 0.01f && way != 0) m_speed = 0;
        if (m_hum.Enabled && m_speed == 0) SoundManager.PlaySoundAt(m_audioStop, Object.Position);
        m_hum.Enabled = m_speed != 0;
        if (m_speed == 0) return;
        m_body.MoveTo(Object.Position with { Y = Math.Clamp(Object.Position.Y + m_speed * Time.Step, m_low.Y, m_high.Y) });
        Hang();
    }
}
