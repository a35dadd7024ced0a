using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Many small pictures that live for a moment: embers, drops, smoke, motes; emitted evenly, in a burst, or both. Pairs of numbers are
/// the least and the most; each particle draws its own.
/// </summary>
public sealed class ParticleRenderer : Renderer
{
    /// <summary>Pictures of which each particle takes one at random.</summary>
    public SpriteFrame[] Sprites { get; set; } = [];
    /// <summary>Lets each particle show all pictures in turn over its life, as for a puff that opens.</summary>
    public bool PlaysSprites { get; set; }
    /// <summary>Particles a second while <see cref="Emitting"/>.</summary>
    public float Rate { get; set; }
    /// <summary>Seconds after which emitting ends; 0 = never.</summary>
    public float Duration { get; set; }
    /// <summary>Begins as if emitting had gone on for long: rain, motes in the air.</summary>
    public bool Prewarmed { get; set; }
    /// <summary>Particles at once when emitting begins.</summary>
    public int Burst { get; set; }
    public int Most { get; set; } = 64;
    public Vector2 Life { get; set; } = new(0.5f, 1);
    /// <summary>Half width and height of the ellipse in which particles begin.</summary>
    public Vector2 Area { get; set; }
    /// <summary>Units a second, in a <see cref="Direction"/> in degrees (90 = up) that varies by the <see cref="Spread"/>.</summary>
    public Vector2 Speed { get; set; } = new(1, 2);
    public float Direction { get; set; } = 90;
    public float Spread { get; set; } = 180;
    /// <summary>Acceleration in units a second each second; a negative Y makes particles fall.</summary>
    public Vector2 Force { get; set; }
    /// <summary>Share of the speed that is lost in a second.</summary>
    public float Drag { get; set; }
    /// <summary>Size at the start as a share of the picture's own; <see cref="Growth"/> is added to it over the life, as a share.</summary>
    public Vector2 Size { get; set; } = new(1, 1);
    public float Growth { get; set; }
    public Vector2 Spin { get; set; }
    public bool AnyTurn { get; set; }
    /// <summary>Share of the life in which a particle fades in; 0 = at once.</summary>
    public float FadeIn { get; set; }
    /// <summary>Seconds of movement by which particles are longer, turned along their way: sparks, rain. 0 = neither.</summary>
    public float Stretch { get; set; }
    /// <summary>The colour at the end; the start is <see cref="Renderer.Color"/>.</summary>
    public Color EndColor { get; set; } = Color.White.WithAlpha(0);
    public bool Additive { get; set; }
    /// <summary>Moves living particles along with the object.</summary>
    public bool MoveAlong { get; set; }
    /// <summary>Runs in real time, also while the game is paused.</summary>
    public bool Unscaled { get; set; }
    /// <summary>Destroys the object when emitting is over and no particle is left.</summary>
    public bool DestroyAtEnd { get; set; }
    public bool Emitting { get; set; } = true;

    Particle[] m_all = [];
    [Live] int m_count;
    [Live] float m_due, m_passed;
    [Live] bool m_over;

    /// <summary>The living particles, which code may also change.</summary>
    public Span<Particle> Living => m_all.AsSpan(0, m_count);

    protected internal override void OnEnable()
    {
        m_count = 0;
        if (!Emitting) return;
        Play();
    }

    /// <summary>Starts emitting anew, with its burst; living particles stay.</summary>
    public void Play()
    {
        Emitting = true;
        (m_due, m_passed, m_over) = (0, 0, false);
        Emit(Burst);
        for (var t = 0f; Prewarmed && t < Life.Y; t += 0.1f) Pass(0.1f);
    }

    /// <summary>Ends emitting; living particles run out, or vanish at once with <paramref name="clear"/>.</summary>
    public void Stop(bool clear = false)
    {
        Emitting = false;
        if (clear) m_count = 0;
    }

    public void Emit(int count)
    {
        if (m_all.Length < Most) Array.Resize(ref m_all, Most);
        while (count-- > 0 && m_count < m_all.Length && Sprites.Length > 0) m_all[m_count++] = Make();
    }

    Particle Make()
    {
        var (sin, cos) = MathF.SinCos(Chance.Value * MathF.Tau);
        var place = new Vector2(cos, sin) * Area * MathF.Sqrt(Chance.Value);
        (sin, cos) = MathF.SinCos(float.DegreesToRadians(Direction + Chance.Range(-Spread, Spread)));
        var velocity = new Vector2(cos, sin) * Chance.Range(Speed.X, Speed.Y);
        var matrix = Object.LocalToWorld;
        return new Particle
        {
            Position = MoveAlong ? place : Vector2.Transform(place, matrix),
            Velocity = MoveAlong ? velocity : Vector2.TransformNormal(velocity, matrix),
            Life = Math.Max(Chance.Range(Life.X, Life.Y), 0.01f),
            Size = Chance.Range(Size.X, Size.Y) * (MoveAlong ? 1 : MathF.Sqrt(MathF.Abs(matrix.GetDeterminant()))),
            Turn = AnyTurn ? Chance.Value * MathF.Tau : 0,
            Spin = float.DegreesToRadians(Chance.Range(Spin.X, Spin.Y)),
            Picture = Chance.Range(0, Sprites.Length),
        };
    }

    protected internal override void Update()
    {
        Pass(Unscaled ? Time.RealDelta : Time.Delta);
        if (DestroyAtEnd && m_count == 0 && (!Emitting || m_over || Rate <= 0)) Scene.Destroy(Object);
    }

    void Pass(float seconds)
    {
        for (var i = m_count - 1; i >= 0; i--)
        {
            ref var p = ref m_all[i];
            p.Age += seconds;
            if (p.Age >= p.Life) p = m_all[--m_count];
            else Step(ref p, seconds);
        }
        if (!Emitting || m_over) return;
        m_due += Rate * seconds;
        Emit((int)m_due);
        m_due -= (int)m_due;
        m_passed += seconds;
        m_over = Duration > 0 && m_passed >= Duration;
    }

    void Step(ref Particle p, float seconds)
    {
        p.Velocity = (p.Velocity + Force * seconds) * MathF.Max(1 - Drag * seconds, 0);
        p.Position += p.Velocity * seconds;
        p.Turn += p.Spin * seconds;
    }

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            if (m_count == 0) return (Object.Position, Object.Position);
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (ref var p in Living) (min, max) = (Vector2.Min(min, p.Position), Vector2.Max(max, p.Position));
            return MoveAlong ? BoxAround(min - Vector2.One, max + Vector2.One, Object.DrawMatrix) : (min - Vector2.One, max + Vector2.One);
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        var look = Look;
        look.Additive = Additive;
        var matrix = Object.DrawMatrix;
        foreach (ref var p in Living)
        {
            var t = p.Age / p.Life;
            look.Tint = Color.Lerp(Color, EndColor, t);
            if (t < FadeIn) look.Tint = look.Tint.WithAlpha(look.Tint.A * t / FadeIn);
            var sprite = Sprites[PlaysSprites ? Math.Min((int)(t * Sprites.Length), Sprites.Length - 1) : p.Picture];
            var size = new Vector2(p.Size * (1 + Growth * t));
            var turn = p.Turn;
            if (Stretch > 0)
            {
                turn = MathF.Atan2(p.Velocity.Y, p.Velocity.X);
                size.X += p.Velocity.Length() * Stretch * 64 / sprite.Size.X;
            }
            var (sin, cos) = MathF.SinCos(turn);
            var place = new Matrix3x2(cos * size.X, sin * size.X, -sin * size.Y, cos * size.Y, p.Position.X, p.Position.Y);
            canvas.Sprite(sprite, MoveAlong ? place * matrix : place, look);
        }
    }
}
