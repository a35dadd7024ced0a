using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Where the object is. World values are worked out when somebody asks, and kept until the object or one of its parents
/// moves: an object that waits for that has only waiting children.
/// </summary>
public sealed partial class SceneObject
{
    static int s_drawVersion = 1;

    Vector2 _localPosition, _localScale = Vector2.One;
    float _localRotation;
    bool _stale = true;
    int _version;
    Matrix3x2 _world;
    float _worldRotation;
    Vector2 _worldScale;
    Vector2 _drawOffset, _drawSum;
    int _drawSumVersion;

    public Vector2 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value) return;
            _localPosition = value;
            Moved();
        }
    }

    /// <summary>Degrees counter-clockwise.</summary>
    public float LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value) return;
            _localRotation = value;
            Moved();
        }
    }

    public Vector2 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value) return;
            _localScale = value;
            Moved();
        }
    }

    public Vector2 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = _parent == null ? value : _parent.ToLocal(value);
    }

    public float Rotation
    {
        get { Place(); return _worldRotation; }
        set
        {
            if (_parent == null) { LocalRotation = value; return; }
            _parent.Place();
            var turn = value - _parent._worldRotation;
            LocalRotation = _parent.IsMirrored ? -turn : turn;
        }
    }

    /// <summary>Signs tell mirroring: x below 0 faces left.</summary>
    public Vector2 WorldScale { get { Place(); return _worldScale; } }

    internal void PlaceAt(Vector2 position, float rotation, Vector2 scale)
    {
        var outer = _parent?.WorldScale ?? Vector2.One;
        LocalScale = new(outer.X == 0 ? scale.X : scale.X / outer.X, outer.Y == 0 ? scale.Y : scale.Y / outer.Y);
        Rotation = rotation;
        Position = position;
    }

    public Matrix3x2 LocalToWorld { get { Place(); return _world; } }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, LocalToWorld);

    public Vector2 ToLocal(Vector2 world)
    {
        Place();
        if (_world.IsIdentity) return world;
        // Something grown from nothing has no inside yet: its children keep their distance.
        return Matrix3x2.Invert(_world, out var inverse) ? Vector2.Transform(world, inverse) : world - _world.Translation;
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

    /// <summary>Set by physics, in world units; children are drawn with it, too, so a body below a body gets the difference.</summary>
    public Vector2 DrawOffset
    {
        get => _drawOffset;
        set
        {
            if (_drawOffset == value) return;
            _drawOffset = value;
            s_drawVersion++;
        }
    }

    /// <summary>Grows whenever the world placement changed, so that colliders and pictures need not compare.</summary>
    public int PlacementVersion { get { Place(); return _version; } }

    Vector2 DrawSum
    {
        get
        {
            if (_drawSumVersion == s_drawVersion) return _drawSum;
            _drawSum = _parent == null ? _drawOffset : _drawOffset + _parent.DrawSum;
            _drawSumVersion = s_drawVersion;
            return _drawSum;
        }
    }

    bool IsMirrored => _worldScale.X * _worldScale.Y < 0;

    void Moved()
    {
        if (_stale) return;
        _stale = true;
        if (FirstCollider != null) Physics.Moved(this);
        foreach (var child in _children) child.Moved();
        if (_dying == null) return;
        foreach (var child in _dying) child.Moved();
    }

    void Place()
    {
        if (!_stale) return;
        _stale = false;
        _version++;
        var matrix = Matrix3x2.CreateScale(_localScale);
        if (_localRotation != 0)
        {
            var (sin, cos) = MathF.SinCos(_localRotation * (MathF.PI / 180));
            matrix *= new Matrix3x2(cos, sin, -sin, cos, 0, 0);
        }
        matrix.Translation = _localPosition;
        _world = matrix;
        _worldRotation = _localRotation;
        _worldScale = _localScale;
        if (_parent == null) return;
        _parent.Place();
        if (_parent._world.IsIdentity) return;
        _world = matrix * _parent._world;
        _worldRotation = _parent._worldRotation + (_parent.IsMirrored ? -_localRotation : _localRotation);
        _worldScale = _localScale * _parent._worldScale;
    }
}
