namespace Wickward.Game;

/// <summary>Marks a part of a floor where no offer may appear.</summary>
public sealed class ObjectBlockAdsDynamic : Component
{
    BoxCollider m_boxCollider = null!;

    public bool Contains(Vector2 place) => m_boxCollider.Contains(place);

    /// <summary>How far one goes from there to its end.</summary>
    public float Ahead(Vector2 from, float face)
    {
        var (low, high) = m_boxCollider.Bounds;
        return face > 0 ? high.X - from.X : from.X - low.X;
    }
}
