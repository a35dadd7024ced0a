namespace Wickward.Engine;

/// <summary>Keeps its object on a bone of a skeleton in the parents (or given).</summary>
public sealed class BoneFollower : Component
{
    Puppet? _puppet;

    public Skeleton? Skeleton { get; set; }
    public string Bone { get; set; } = "";
    public bool FollowRotation { get; set; } = true;
    public bool FollowScale { get; set; }

    internal override void Attach()
    {
        _puppet = Skeleton?.Puppet ?? Object.GetInParents<IPuppetOwner>(inactive: true)?.Puppet;
        if (_puppet == null) Log.Error($"{this}: no skeleton to follow");
        _puppet?.Add(this);
    }

    internal override void Detach() => _puppet?.Remove(this);

    /// <summary>Right after the skeleton has moved, before the late updates.</summary>
    internal void Follow()
    {
        if (Bone == "" || _puppet is not { Data: not null }) return;
        var bone = _puppet.Bone(Bone);
        Object.Position = bone.WorldPosition;
        if (FollowRotation) Object.Rotation = bone.WorldRotation;
        if (FollowScale) Object.LocalScale = bone.FigureScale;
    }
}
