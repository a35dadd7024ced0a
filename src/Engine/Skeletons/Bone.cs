using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// A part of a skeleton as a bone, in units and degrees counter-clockwise like scene objects, the figure looking right.
/// A value set inside <see cref="Puppet.Posed"/> holds for this frame; set elsewhere it stays, as long as no clip
/// moves the bone.
/// </summary>
public sealed class Bone
{
    readonly Puppet m_puppet;
    readonly int m_part;

    internal Bone(Puppet puppet, int part, string name)
    {
        m_puppet = puppet;
        m_part = part;
        Name = name;
    }

    public string Name { get; }

    /// <summary>Rotation against the bone that carries this one; 0 = as drawn.</summary>
    public float LocalRotation
    {
        get => -m_puppet.PoseOf(m_part).Turn;
        set => m_puppet.SetPose(m_part, m_puppet.PoseOf(m_part) with { Turn = -value });
    }

    /// <summary>Place seen from the bone that carries this one, or from the skeleton's origin when there is none.</summary>
    public Vector2 LocalPosition
    {
        get
        {
            var (pose, joint) = (m_puppet.PoseOf(m_part), m_puppet.JointOf(m_part));
            return new Vector2(joint.X + pose.X, -joint.Y - pose.Y) * m_puppet.Unit;
        }
        set
        {
            var (pixels, joint) = (value / m_puppet.Unit, m_puppet.JointOf(m_part));
            m_puppet.SetPose(m_part, m_puppet.PoseOf(m_part) with { X = pixels.X - joint.X, Y = -pixels.Y - joint.Y });
        }
    }

    public Vector2 LocalScale
    {
        get => new(m_puppet.PoseOf(m_part).ScaleX, m_puppet.PoseOf(m_part).ScaleY);
        set => m_puppet.SetPose(m_part, m_puppet.PoseOf(m_part) with { ScaleX = value.X, ScaleY = value.Y });
    }

    public Vector2 WorldPosition
    {
        get => m_puppet.ToWorld(m_puppet.PlaceOf(m_part).Translation);
        set
        {
            var pixels = m_puppet.ToPixels(value);
            var parent = m_puppet.ParentOf(m_part);
            if (parent >= 0 && Matrix3x2.Invert(m_puppet.PlaceOf(parent), out var inside)) pixels = Vector2.Transform(pixels, inside);
            LocalPosition = new Vector2(pixels.X, -pixels.Y) * m_puppet.Unit;
        }
    }

    /// <summary>Rotation in the world, which as with scene objects is reversed while the figure is mirrored.</summary>
    public float WorldRotation
    {
        get => m_puppet.Object.Rotation + (IsMirrored ? 1 : -1) * Turn(m_part);
        set
        {
            var turn = (value - m_puppet.Object.Rotation) * (IsMirrored ? 1 : -1);
            var parent = m_puppet.ParentOf(m_part);
            LocalRotation = -(parent < 0 ? turn : turn - Turn(parent));
        }
    }

    /// <summary>Scale against the drawing, including that of all bones that carry this one.</summary>
    internal Vector2 FigureScale
    {
        get
        {
            var place = m_puppet.PlaceOf(m_part);
            return new(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
        }
    }

    bool IsMirrored => m_puppet.Object.WorldScale is var scale && scale.X * scale.Y < 0;

    float Turn(int part)
    {
        var place = m_puppet.PlaceOf(part);
        return MathF.Atan2(place.M12, place.M11) * (180 / MathF.PI);
    }
}
