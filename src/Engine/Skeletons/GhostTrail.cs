using System.Numerics;

namespace Wickward.Engine;

/// <summary>Leaves pictures of a fast figure behind, filled with one colour that changes and fades.</summary>
public sealed class GhostTrail : Renderer
{
    readonly List<Ghost> m_ghosts = [];
    readonly Stack<Ghost> m_free = [];
    double m_next;

    /// <summary>The skeleton whose pictures are left behind; unless set, the one on this object or below it.</summary>
    public Skeleton? Skeleton { get; set; }
    /// <summary>Seconds between two ghosts; each is seen for <see cref="Seconds"/>.</summary>
    public float Interval { get; set; } = 0.04f;
    public float Seconds { get; set; } = 0.25f;
    public int Most { get; set; } = 5;
    /// <summary>Colour in which a ghost ends; it begins in <see cref="Renderer.Color"/>.</summary>
    public Color EndColor { get; set; } = Color.Clear;
    /// <summary>Whether new ghosts appear; those that are there fade in any case.</summary>
    [Live]
    public bool GhostingEnabled { get; set; }

    protected internal override void LateUpdate()
    {
        while (m_ghosts.Count > 0 && Time.Now - m_ghosts[0].Born >= Seconds) Drop();
        if (!GhostingEnabled || Time.Now < m_next - 1e-5) return;
        Skeleton ??= Object.GetInChildren<Skeleton>(inactive: true);
        if (Skeleton is not { IsActiveAndEnabled: true }) return;
        m_next = Time.Now + Interval;
        if (m_ghosts.Count == Most) Drop();
        if (!m_free.TryPop(out var ghost)) ghost = new Ghost();
        ghost.Born = Time.Now;
        Skeleton.Puppet.Keep(ghost.Pictures, Skeleton.Object.DrawMatrix);
        (ghost.Min, ghost.Max) = Skeleton.Bounds;
        m_ghosts.Add(ghost);
    }

    protected internal override void OnDisable()
    {
        while (m_ghosts.Count > 0) Drop();
    }

    void Drop()
    {
        m_free.Push(m_ghosts[0]);
        m_ghosts.RemoveAt(0);
    }

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            if (m_ghosts.Count == 0) return (Object.Position, Object.Position);
            var (min, max) = (m_ghosts[0].Min, m_ghosts[0].Max);
            foreach (var ghost in m_ghosts) (min, max) = (Vector2.Min(min, ghost.Min), Vector2.Max(max, ghost.Max));
            return (min, max);
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        foreach (var ghost in m_ghosts)
        {
            var color = Color.Lerp(Color, EndColor, Math.Clamp((float)(Time.Now - ghost.Born) / Seconds, 0, 1));
            if (color.A <= 0) continue;
            // Drawn as one picture, so that it is not stronger where parts overlap.
            canvas.PushGroup(color.A);
            var look = new Look(Color.White) { Fill = color.WithAlpha(1), FillPhase = 1 };
            foreach (var (picture, matrix) in ghost.Pictures) canvas.Sprite(picture, matrix, look);
            canvas.PopGroup();
        }
    }

    sealed class Ghost
    {
        public readonly List<(SpriteFrame Picture, Matrix3x2 Matrix)> Pictures = [];
        public double Born;
        public Vector2 Min, Max;
    }
}
