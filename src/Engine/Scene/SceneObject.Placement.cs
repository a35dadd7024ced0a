using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Place, rotation and scale of the object. World values are worked out when they are read, and kept until the object or one of its parents
/// moves. Below a stale object all children are stale, so <see cref="Moved"/> can stop there.
/// </summary>
public sealed partial class SceneObject
{
    static int s_drawVersion = 1;

    Vector2 m_localPosition, m_localScale = Vector2.One;
    float m_localRotation;
    bool m_stale = true;
    int m_version;
    Matrix3x2 m_world;
    float m_worldRotation;
    Vector2 m_worldScale;
    Vector2 m_drawOffset, m_drawSum;
    int m_drawSumVersion;

    public Vector2 LocalPosition
    {
        get => m_localPosition;
        set
        {
            if (m_localPosition == value) return;
            m_localPosition = value;
            Moved();
        }
    }

    /// <summary>Degrees counter-clockwise.</summary>
    public float LocalRotation
    {
        get => m_localRotation;
        set
        {
            if (m_localRotation == value) return;
            m_localRotation = value;
            Moved();
        }
    }

    public Vector2 LocalScale
    {
        get => m_localScale;
        set
        {
            if (m_localScale == value) return;
            m_localScale = value;
            Moved();
        }
    }

    public Vector2 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = m_parent == null ? value : m_parent.ToLocal(value);
    }

    public float Rotation
    {
        get { Place(); return m_worldRotation; }
        set
        {
            if (m_parent == null) { LocalRotation = value; return; }
            m_parent.Place();
            var turn = value - m_parent.m_worldRotation;
            LocalRotation = m_parent.IsMirrored ? -turn : turn;
        }
    }

    /// <summary>Scale in the world; a negative x means that the object is mirrored and faces left.</summary>
    public Vector2 WorldScale { get { Place(); return m_worldScale; } }

    internal void PlaceAt(Vector2 position, float rotation, Vector2 scale)
    {
        var outer = m_parent?.WorldScale ?? Vector2.One;
        LocalScale = new(outer.X == 0 ? scale.X : scale.X / outer.X, outer.Y == 0 ? scale.Y : scale.Y / outer.Y);
        Rotation = rotation;
        Position = position;
    }

    public Matrix3x2 LocalToWorld { get { Place(); return m_world; } }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, LocalToWorld);

    public Vector2 ToLocal(Vector2 world)
    {
        Place();
        if (m_world.IsIdentity) return world;
        // An object with a scale of 0 has no inverse: its children keep their distance.
        return Matrix3x2.Invert(m_world, out var inverse) ? Vector2.Transform(world, inverse) : world - m_world.Translation;
    }

    /// <summary>Where the object is drawn: bodies are shown between their last two steps. The camera follows this place.</summary>
    public Matrix3x2 DrawMatrix
    {
        get
        {
            var matrix = LocalToWorld;
            matrix.Translation += DrawSum;
            return matrix;
        }
    }

    public Vector2 DrawPosition => LocalToWorld.Translation + DrawSum;

    /// <summary>Offset of the drawing in world units, set by physics. Children are moved with it, so a body below a body gets the difference.</summary>
    public Vector2 DrawOffset
    {
        get => m_drawOffset;
        set
        {
            if (m_drawOffset == value) return;
            m_drawOffset = value;
            s_drawVersion++;
        }
    }

    /// <summary>Number that grows whenever the placement in the world has changed, so that colliders and pictures need not compare.</summary>
    public int PlacementVersion { get { Place(); return m_version; } }

    Vector2 DrawSum
    {
        get
        {
            if (m_drawSumVersion == s_drawVersion) return m_drawSum;
            m_drawSum = m_parent == null ? m_drawOffset : m_drawOffset + m_parent.DrawSum;
            m_drawSumVersion = s_drawVersion;
            return m_drawSum;
        }
    }

    bool IsMirrored => m_worldScale.X * m_worldScale.Y < 0;

    void Moved()
    {
        if (m_stale) return;
        m_stale = true;
        if (FirstCollider != null) Physics.Moved(this);
        foreach (var child in m_children) child.Moved();
        if (m_dying == null) return;
        foreach (var child in m_dying) child.Moved();
    }

    void Place()
    {
        if (!m_stale) return;
        m_stale = false;
        m_version++;
        var matrix = Matrix3x2.CreateScale(m_localScale);
        if (m_localRotation != 0)
        {
            var (sin, cos) = MathF.SinCos(m_localRotation * (MathF.PI / 180));
            matrix *= new Matrix3x2(cos, sin, -sin, cos, 0, 0);
        }
        matrix.Translation = m_localPosition;
        m_world = matrix;
        m_worldRotation = m_localRotation;
        m_worldScale = m_localScale;
        if (m_parent == null) return;
        m_parent.Place();
        if (m_parent.m_world.IsIdentity) return;
        m_world = matrix * m_parent.m_world;
        m_worldRotation = m_parent.m_worldRotation + (m_parent.IsMirrored ? -m_localRotation : m_localRotation);
        m_worldScale = m_localScale * m_parent.m_worldScale;
    }
}
