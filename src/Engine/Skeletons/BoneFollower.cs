namespace Wickward.Engine;

/// <summary>Keeps its object on a bone: of the given skeleton, else of the nearest one above.</summary>
public sealed class BoneFollower : Component
{
    Puppet? m_puppet;

    public Skeleton? Skeleton { get; set; }
    public string Bone { get; set; } = "";
    public bool FollowRotation { get; set; } = true;
    public bool FollowScale { get; set; }

    internal override void Attach()
    {
        m_puppet = Skeleton?.Puppet ?? Object.GetInParents<IPuppetOwner>(inactive: true)?.Puppet;
        if (m_puppet == null) Log.Error($"{this}: no skeleton to follow");
        m_puppet?.Add(this);
    }

    internal override void Detach() => m_puppet?.Remove(this);

    /// <summary>Places the object, right after the skeleton has moved and before the late updates.</summary>
    internal void Follow()
    {
        if (Bone == "" || m_puppet is not { Data: not null }) return;
        var bone = m_puppet.Bone(Bone);
        Object.Position = bone.WorldPosition;
        if (FollowRotation) Object.Rotation = bone.WorldRotation;
        if (FollowScale) Object.LocalScale = bone.FigureScale;
    }
}
