using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// A part of a skeleton as a bone, in units and degrees counter-clockwise like scene objects, the figure looking right.
/// Written inside <see cref="Puppet.Posed"/> a value holds for this frame; written elsewhere it stays, as long as no clip
/// moves the bone.
/// </summary>
public sealed class Bone
{
    readonly Puppet _puppet;
    readonly int _part;

    internal Bone(Puppet puppet, int part, string name)
    {
        _puppet = puppet;
        _part = part;
        Name = name;
    }

    public string Name { get; }

    /// <summary>Seen from the bone that carries it, 0 = as drawn.</summary>
    public float LocalRotation
    {
        get => -_puppet.PoseOf(_part).Turn;
        set => _puppet.SetPose(_part, _puppet.PoseOf(_part) with { Turn = -value });
    }

    /// <summary>Seen from the bone that carries it; a bone without one stands in the skeleton's own space.</summary>
    public Vector2 LocalPosition
    {
        get
        {
            var (pose, joint) = (_puppet.PoseOf(_part), _puppet.JointOf(_part));
            return new Vector2(joint.X + pose.X, -joint.Y - pose.Y) * _puppet.Unit;
        }
        set
        {
            var (pixels, joint) = (value / _puppet.Unit, _puppet.JointOf(_part));
            _puppet.SetPose(_part, _puppet.PoseOf(_part) with { X = pixels.X - joint.X, Y = -pixels.Y - joint.Y });
        }
    }

    public Vector2 LocalScale
    {
        get => new(_puppet.PoseOf(_part).ScaleX, _puppet.PoseOf(_part).ScaleY);
        set => _puppet.SetPose(_part, _puppet.PoseOf(_part) with { ScaleX = value.X, ScaleY = value.Y });
    }

    public Vector2 WorldPosition
    {
        get => _puppet.ToWorld(_puppet.PlaceOf(_part).Translation);
        set
        {
            var pixels = _puppet.ToPixels(value);
            var parent = _puppet.ParentOf(_part);
            if (parent >= 0 && Matrix3x2.Invert(_puppet.PlaceOf(parent), out var inside)) pixels = Vector2.Transform(pixels, inside);
            LocalPosition = new Vector2(pixels.X, -pixels.Y) * _puppet.Unit;
        }
    }

    /// <summary>Like the rotation of scene objects: of a mirrored figure it turns the other way, too.</summary>
    public float WorldRotation
    {
        get => _puppet.Object.Rotation + (IsMirrored ? 1 : -1) * Turn(_part);
        set
        {
            var turn = (value - _puppet.Object.Rotation) * (IsMirrored ? 1 : -1);
            var parent = _puppet.ParentOf(_part);
            LocalRotation = -(parent < 0 ? turn : turn - Turn(parent));
        }
    }

    /// <summary>Size against the drawing, with all that carries the bone.</summary>
    internal Vector2 FigureScale
    {
        get
        {
            var place = _puppet.PlaceOf(_part);
            return new(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
        }
    }

    bool IsMirrored => _puppet.Object.WorldScale is var scale && scale.X * scale.Y < 0;

    float Turn(int part)
    {
        var place = _puppet.PlaceOf(part);
        return MathF.Atan2(place.M12, place.M11) * (180 / MathF.PI);
    }
}
