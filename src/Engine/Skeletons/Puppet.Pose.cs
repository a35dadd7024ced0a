using System.Numerics;

namespace Wickward.Engine;

/// <summary>How the figure stands: read from the clips, then aimed, then turned into places. Done once a frame, when somebody asks.</summary>
public sealed partial class Puppet
{
    readonly Dictionary<string, Bone> _bones = [];
    readonly List<AimBone> _aims = [];
    readonly List<BoneFollower> _followers = [];
    /// <summary>Where parts are that no clip names: what code has written into bones stays.</summary>
    PartPose[] _rest = [];
    /// <summary>Read: clips are applied. Posed: aims, too. Resolved: places are right. Shown: something has been seen at all.</summary>
    bool _read, _posed, _posing, _resolved, _shown;

    /// <summary>After the clips are applied and before drawing: aim here by writing bones.</summary>
    public event Action? Posed;

    public Bone Bone(string name)
    {
        if (!_bones.TryGetValue(name, out var bone)) _bones[name] = bone = new Bone(this, Part(name), name);
        return bone;
    }

    public bool HasBone(string name) => _data != null && _data.PartIndex(name) >= 0;

    void Forget() => _read = _posed = _resolved = _shown = false;

    void Read()
    {
        _rest.CopyTo(_figure.Pose, 0);
        if (_tracks.Count == 0 || _tracks[0].Current == null) _data?.Stance.Reader.Read(0, _figure);
        foreach (var track in _tracks) track.Apply(_data!, _figure);
        _read = true;
        _posed = _resolved = false;
    }

    internal void Pose()
    {
        if (_posed || _posing) return;
        _posing = true;
        try
        {
            if (!_read) Read();
            Posed.Raise(_owner);
            foreach (var aim in _aims) aim.Apply();
        }
        finally { (_posing, _posed) = (false, true); }
    }

    /// <summary>From a part to the figure's origin, in art pixels with y down.</summary>
    internal Matrix3x2 PlaceOf(int part)
    {
        Pose();
        if (!_resolved)
        {
            _figure.Resolve();
            _resolved = true;
        }
        return _figure.Places[part];
    }

    internal PartPose PoseOf(int part)
    {
        Pose();
        return _figure.Pose[part];
    }

    internal void SetPose(int part, in PartPose pose)
    {
        Pose();
        _figure.Pose[part] = pose;
        if (!_posing) _rest[part] = pose;
        _resolved = false;
    }

    internal Vector2 JointOf(int part) => _figure.Outfit.Parts[part].At;
    internal int ParentOf(int part) => _figure.Outfit.Parts[part].Parent;
    internal float Unit => _unit;
    internal SceneObject Object => _owner.Object;

    internal Vector2 ToWorld(Vector2 pixels) => Object.ToWorld(new Vector2(pixels.X, -pixels.Y) * _unit);
    internal Vector2 ToPixels(Vector2 world)
    {
        var local = Object.ToLocal(world) / _unit;
        return new(local.X, -local.Y);
    }

    internal void Add(AimBone aim) => _aims.Add(aim);
    internal void Remove(AimBone aim) => _aims.Remove(aim);
    internal void Add(BoneFollower follower) => _followers.Add(follower);
    internal void Remove(BoneFollower follower) => _followers.Remove(follower);
}
