using System.Numerics;

namespace Wickward.Engine;

/// <summary>The pose of the figure: read from the clips, then aimed, then turned into places. Worked out once a frame, when it is first read.</summary>
public sealed partial class Puppet
{
    readonly Dictionary<string, Bone> m_bones = [];
    readonly List<AimBone> m_aims = [];
    readonly List<BoneFollower> m_followers = [];
    /// <summary>Poses of the parts that no clip moves; keeps what code has set on bones.</summary>
    PartPose[] m_rest = [];
    /// <summary>
    /// Read: clips are applied. Posed: aims, too. Posing: this happens now. Resolved: places are up to date. Shown: time has passed
    /// with a clip.
    /// </summary>
    bool m_read, m_posed, m_posing, m_resolved, m_shown;

    /// <summary>Raised after the clips are applied and before drawing, for code that sets bones.</summary>
    public event Action? Posed;

    public Bone Bone(string name)
    {
        if (!m_bones.TryGetValue(name, out var bone)) m_bones[name] = bone = new Bone(this, Part(name), name);
        return bone;
    }

    void Forget() => m_read = m_posed = m_resolved = m_shown = false;

    void Read()
    {
        m_rest.CopyTo(m_figure.Pose, 0);
        if (m_tracks.Count == 0 || m_tracks[0].Current == null) m_data?.Stance.Reader.Read(0, m_figure);
        foreach (var track in m_tracks) track.Apply(m_data!, m_figure);
        m_read = true;
        m_posed = m_resolved = false;
    }

    internal void Pose()
    {
        if (m_posed || m_posing) return;
        m_posing = true;
        try
        {
            if (!m_read) Read();
            Posed.Raise(m_owner);
            foreach (var aim in m_aims) aim.Apply();
        }
        finally { (m_posing, m_posed) = (false, true); }
    }

    /// <summary>Matrix from a part to the figure's origin, in art pixels with y down.</summary>
    internal Matrix3x2 PlaceOf(int part)
    {
        Pose();
        if (!m_resolved)
        {
            m_figure.Resolve();
            m_resolved = true;
        }
        return m_figure.Places[part];
    }

    internal PartPose PoseOf(int part)
    {
        Pose();
        return m_figure.Pose[part];
    }

    internal void SetPose(int part, in PartPose pose)
    {
        Pose();
        m_figure.Pose[part] = pose;
        if (!m_posing) m_rest[part] = pose;
        m_resolved = false;
    }

    internal Vector2 JointOf(int part) => m_figure.Outfit.Parts[part].At;
    internal int ParentOf(int part) => m_figure.Outfit.Parts[part].Parent;
    internal float Unit => m_unit;
    internal SceneObject Object => m_owner.Object;

    internal Vector2 ToWorld(Vector2 pixels) => Object.ToWorld(new Vector2(pixels.X, -pixels.Y) * m_unit);
    internal Vector2 ToPixels(Vector2 world)
    {
        var local = Object.ToLocal(world) / m_unit;
        return new(local.X, -local.Y);
    }

    internal void Add(AimBone aim) => m_aims.Add(aim);
    internal void Remove(AimBone aim) => m_aims.Remove(aim);
    internal void Add(BoneFollower follower) => m_followers.Add(follower);
    internal void Remove(BoneFollower follower) => m_followers.Remove(follower);
}
