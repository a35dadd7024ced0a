namespace Wickward.Game;

/// <summary>Knows the things that fly or float, because their body lies around their origin: a floor puts them into the middle of a cell.</summary>
public static class FloatingThings
{
    public static bool Contains(string use)
    {
        if (!Template.Exists(use)) return false;
        try { return Contains(Template.Load(use).Prototype); }
        // Reported where the thing is built.
        catch (DataException) { return false; }
    }

    public static bool Contains(SceneObject prototype)
    {
        var colliders = new List<Collider>();
        prototype.GetAllInChildren(colliders, inactive: true);
        if (colliders.Find(collider => collider.Enabled) is not { } body) return false;
        var (min, max) = body.Bounds;
        return MathF.Abs(min.Y + max.Y - 2 * prototype.Position.Y) < 0.1f * (max.Y - min.Y);
    }
}
