namespace Wickward.Game;

/// <summary>
/// Where a blow strikes: a shape that asks who is inside, seen from the feet of a hero who looks right. It turns and grows with him.
/// </summary>
public sealed class AttackHitbox
{
    public Vector2 offset, size = new(2, 2);
    /// <summary>Above 0 it is a circle.</summary>
    public float radius;

    public void Overlap(SceneObject owner, int layers, List<Collider> into)
    {
        var scale = owner.WorldScale;
        var place = owner.Position + offset * scale;
        if (radius > 0) Physics.OverlapCircle(place, radius * MathF.Abs(scale.Y), layers, into);
        else Physics.OverlapBox(place, size * Vector2.Abs(scale), 0, layers, into);
    }
}
