namespace Wickward.Game;

/// <summary>A sign at the edge of the screen with an arrow towards a shot.</summary>
public sealed class ProjectileMarker : Component
{
    SceneObject m_arrow = null!;

    public void UpdateMarker(Vector2 pivot, Vector2 position, Vector2 target)
    {
        var rect = Object.Need<UiRect>();
        rect.Pivot = pivot;
        rect.Anchored = position;
        var way = target - position;
        if (way.Length() > 1e-5f) m_arrow.LocalRotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
