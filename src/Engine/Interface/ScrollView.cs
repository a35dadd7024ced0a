using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Scrolls its content by drag, wheel and keyboard; keeps its speed when released and springs back at the ends. Moves in real time.
/// The start is at the top and left, whatever the anchors of the content.
/// </summary>
public sealed partial class ScrollView : Component
{
    /// <summary>Share of the speed that is left a second after the release.</summary>
    const float KeptSpeed = 0.12f;
    const float Slowest = 12;
    const float SpringBack = 14;
    /// <summary>Distance that one notch of the wheel scrolls.</summary>
    const float Notch = 130;
    /// <summary>Room kept around an element that gets the focus.</summary>
    const float Margin = 16;

    Vector2 m_speed, m_from, m_to;
    float m_time, m_seconds;
    bool m_held;

    public UiRect Content { get; set; } = null!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Scrolled share of the content: 0 at the start, 1 at the end.</summary>
    [Live]
    public float Position
    {
        get
        {
            var axis = Vertical ? 1 : 0;
            return Room[axis] > 0 ? Offset[axis] / Room[axis] : 0;
        }
        set
        {
            Stop();
            Offset = Room * value * Axes;
        }
    }

    public event Action? Scrolled;

    Vector2 Axes => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);
    UiRect View => Object.UiRect!;

    /// <summary>Greatest <see cref="Offset"/> on each axis.</summary>
    internal Vector2 Room => Vector2.Max(Content.ActualSize - View.ActualSize, Vector2.Zero);

    /// <summary>Distance of the content from its start, to the left and upwards.</summary>
    internal Vector2 Offset
    {
        get
        {
            var (view, content) = (View.Rect, Content.Rect);
            var at = Content.Object.LocalPosition;
            return new(view.Min.X - at.X - content.Min.X, at.Y + content.Max.Y - view.Max.Y);
        }
        set
        {
            var by = (value - Offset) * Axes;
            if (by == Vector2.Zero) return;
            Content.Object.LocalPosition += by * new Vector2(-1, 1);
            Scrolled.Raise(this);
        }
    }

    /// <summary>Scrolls just as far as needed to see an element whole.</summary>
    internal void Show(UiRect child)
    {
        var (min, max) = child.Rect;
        var (low, high) = Content.Rect;
        Vector2 a = Content.Object.ToLocal(child.Object.ToWorld(min)), b = Content.Object.ToLocal(child.Object.ToWorld(max));
        var start = new Vector2(a.X - low.X, high.Y - b.Y) - new Vector2(Margin);
        var end = new Vector2(b.X - low.X, high.Y - a.Y) + new Vector2(Margin) - View.ActualSize;
        var to = Vector2.Min(Vector2.Max(Offset, end), start);
        if (to != Offset) Glide(to, 0.2f);
    }

    internal void ScrollBy(Vector2 by, float seconds = 0.18f) => Glide((m_seconds > 0 ? m_to : Offset) + by, seconds);
    internal void Turn(float notches) => ScrollBy(Axes * -notches * Notch);

    internal void Glide(Vector2 to, float seconds)
    {
        Stop();
        m_to = Vector2.Clamp(to, Vector2.Zero, Room);
        m_from = Offset;
        m_seconds = seconds;
        if (seconds <= 0) Offset = m_to;
    }

    internal void Stop()
    {
        m_speed = default;
        m_seconds = 0;
        m_time = 0;
    }

    /// <summary>Length of a drag along the axes on which this view scrolls.</summary>
    internal float Follows(Vector2 by) => (Vector2.Abs(by) * Axes).Length();

    internal void Hold()
    {
        Stop();
        m_held = true;
    }

    internal void Drag(Vector2 by)
    {
        by *= Axes * new Vector2(-1, 1);
        var (at, room) = (Offset, Room);
        for (var i = 0; i < 2; i++)
            if (at[i] + by[i] < 0 || at[i] + by[i] > room[i]) by[i] *= 0.4f;
        Offset = at + by;
        // A mean over the last moments, as a single event may be slow or fast by chance.
        if (Time.RealDelta > 0) m_speed = Vector2.Lerp(m_speed, by / Time.RealDelta, 0.4f);
    }

    internal void LetGo() => m_held = false;

    protected internal override void Update()
    {
        if (Content == null) return;
        var delta = Time.RealDelta;
        if (m_held)
        {
            m_speed *= MathF.Pow(0.0001f, delta);
            return;
        }
        if (m_seconds > 0)
        {
            m_time += delta;
            var t = MathF.Min(m_time / m_seconds, 1);
            Offset = Vector2.Lerp(m_from, m_to, 1 - (1 - t) * (1 - t));
            if (t >= 1) m_seconds = 0;
            return;
        }
        var (at, room) = (Offset, Room);
        var bound = Vector2.Clamp(at, Vector2.Zero, room);
        if (m_speed == Vector2.Zero && (at - bound) * Axes == Vector2.Zero) return;
        at += m_speed * delta;
        m_speed *= MathF.Pow(KeptSpeed, delta);
        if (m_speed.LengthSquared() < Slowest * Slowest) m_speed = default;
        for (var i = 0; i < 2; i++)
        {
            var over = at[i] - Math.Clamp(at[i], 0, room[i]);
            if (over == 0) continue;
            m_speed[i] *= MathF.Pow(0.00001f, delta);
            at[i] -= MathF.Abs(over) < 0.5f ? over : over * (1 - MathF.Exp(-SpringBack * delta));
        }
        Offset = at;
    }

    internal override void Detach()
    {
        m_held = false;
        Stop();
    }
}
