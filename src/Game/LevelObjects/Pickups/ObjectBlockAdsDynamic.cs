namespace Wickward.Game;

/// <summary>Marks a part of a floor where no offer may appear.</summary>
public sealed class ObjectBlockAdsDynamic : Component
{
    BoxCollider m_boxCollider = null!;

    public bool Contains(Vector2 place) => m_boxCollider.Contains(place);
}
