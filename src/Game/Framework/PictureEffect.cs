namespace Wickward.Game;

/// <summary>A short effect of one or several pictures: dust, a hit, a burst of light. Gone at its end, unless it loops.</summary>
public sealed class PictureEffect : Component
{
    /// <summary>Name of a picture, or of several without their number: "effects/dust" plays effects/dust_1 and so on.</summary>
    string pictures = "";
    float picturesPerSecond = 24;
    /// <summary>Length of the whole effect; 0 for as long as its pictures need.</summary>
    float seconds;
    bool loop;
    /// <summary>Hides the effect at its end instead of destroying it. It plays again when its object is switched on again.</summary>
    bool keep;
    /// <summary>Begins at a random angle, so that no two hits look alike.</summary>
    bool anyTurn;
    /// <summary>Size at the end as a factor; most of the growth comes early.</summary>
    float growth = 1;
    /// <summary>Units per second, mirrored with the object.</summary>
    Vector2 drift;
    /// <summary>Seconds at the end in which the effect fades.</summary>
    float fade;
    SpriteRenderer m_renderer = null!;

    SpriteFrame[] m_frames = [];
    Vector2 m_size;
    float m_time, m_length;

    protected override void Awake()
    {
        m_renderer ??= Object.Need<SpriteRenderer>();
        m_frames = Pictures.TryGet(pictures, out var only) ? [only] : Pictures.Sequence(pictures);
        m_length = seconds > 0 ? seconds : m_frames.Length / picturesPerSecond;
        m_size = Object.LocalScale;
    }

    protected override void OnEnable()
    {
        m_time = 0;
        m_renderer.Enabled = true;
        if (anyTurn) Object.LocalRotation = Chance.Range(0f, 360f);
        Show();
    }

    protected override void Update()
    {
        // The size is read in the first frame, as code may change it after Awake.
        if (m_time == 0) m_size = Object.LocalScale;
        m_time += Time.Delta;
        if (drift != Vector2.Zero) Object.LocalPosition += drift * new Vector2(MathF.Sign(Object.LocalScale.X), 1) * Time.Delta;
        if (m_time >= m_length)
        {
            if (keep) m_renderer.Enabled = false;
            else if (!loop) Scene.Destroy(Object);
            if (!loop) return;
            m_time %= m_length;
        }
        Show();
    }

    void Show()
    {
        m_renderer.Sprite = m_frames[Math.Min((int)(m_time / m_length * m_frames.Length), m_frames.Length - 1)];
        if (growth != 1) Object.LocalScale = m_size * (1 + (growth - 1) * Tweens.Evaluate(Ease.OutQuad, m_time / m_length));
        if (fade > 0) m_renderer.Color = m_renderer.Color.WithAlpha(Math.Clamp((m_length - m_time) / fade, 0, 1));
    }
}
