namespace Wickward.Game;

/// <summary>Gives its object the shape that is drawn around a part of a figure, and lets it follow that part: what hurts is where it looks so.</summary>
public sealed class BodyBoundingBox : Component
{
    /// <summary>Name of the area in the drawings.</summary>
    string m_area = "hit";
    string m_boneFollow = "";
    /// <summary>Units by which it reaches beyond the drawing, all around.</summary>
    float m_margin;

    /// <summary>Makes the shape. To be called while the figure stands as it was drawn.</summary>
    public Collider SetupCollider()
    {
        var follower = Object.Need<BoneFollower>();
        var skeleton = follower.Skeleton!;
        (follower.Bone, follower.FollowScale) = (m_boneFollow, true);
        Place();
        var corners = new Vector2[4];
        if (!skeleton.Area(m_area, corners)) Log.Error($"{this}: no area '{m_area}' is drawn around '{m_boneFollow}'");
        for (var i = 0; i < corners.Length; i++) corners[i] = Object.ToLocal(corners[i]);
        var middle = (corners[0] + corners[2]) / 2;
        for (var i = 0; i < corners.Length; i++) corners[i] += new Vector2(MathF.Sign(corners[i].X - middle.X), MathF.Sign(corners[i].Y - middle.Y)) * m_margin;
        var shape = Object.Add<PolygonCollider>();
        (shape.IsTrigger, shape.Points) = (true, corners);
        return shape;
    }

    /// <summary>Begins at its part of the figure again, and not where it was switched off.</summary>
    protected override void OnEnable() => Place();

    void Place()
    {
        var bone = Object.Need<BoneFollower>().Skeleton!.Puppet.Bone(m_boneFollow);
        (Object.Position, Object.Rotation) = (bone.WorldPosition, bone.WorldRotation);
    }
}
