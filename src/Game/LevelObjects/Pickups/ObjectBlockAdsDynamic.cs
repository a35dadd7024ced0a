namespace Wickward.Game;

/// <summary>Marks a part of a floor where no offer may appear.</summary>
public sealed class ObjectBlockAdsDynamic : Component
{
    BoxCollider m_boxCollider = null!;

    public bool Contains(Vector2 place) => m_boxCollider.Contains(place);

    /// <summary>Distance from a place to the end of the area on the side that is faced.</summary>
    public float Ahead(Vector2 from, float face)
    {
        var (low, high) = m_boxCollider.Bounds;
        return face > 0 ? high.X - from.X : from.X - low.X;
    }
}
