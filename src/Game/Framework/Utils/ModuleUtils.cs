namespace Wickward.Game;

/// <summary>Looks along a line for things with certain tags, and picks by weight.</summary>
public static partial class ModuleUtils
{
    /// <summary>Where the first thing on the way is; when it has none of the tags, or nothing is there, the end of the way. No tags: everything counts.</summary>
    public static (Vector2 point, bool hit) FireRayCast(Vector2 start, Vector2 direction, float length, LayerMask layers, string[]? tags = null) =>
        PointOf(Physics.Ray(start, direction, length, layers), start + direction * length, tags);

    public static (Vector2 point, bool hit) FireLineCast(Vector2 start, Vector2 end, LayerMask layers, string[]? tags = null) =>
        PointOf(Physics.Line(start, end, layers), end, tags);

    static (Vector2, bool) PointOf(in RayHit hit, Vector2 end, string[]? tags) => hit.Hit && IsMatchTags(hit.Object, tags) ? (hit.Point, true) : (end, false);

    public static bool IsMatchTags(SceneObject? o, string[]? tags) => tags == null || o != null && Array.IndexOf(tags, o.Tag) >= 0;

    /// <summary>What the player sees lies between these two.</summary>
    public static Vector2 GetCameraLowerLeftCorner() => Camera.Position - Camera.View / 2;
    public static Vector2 GetCameraTopRightCorner() => Camera.Position + Camera.View / 2;

    /// <summary>All of these layers are in the mask.</summary>
    public static bool Contains(LayerMask mask, int layers) => (mask | layers) == mask;

    public static int RandomByRatio(params ReadOnlySpan<float> ratios) => Chance.Weighted(ratios);

    /// <summary>The shares may add up to less than the total: then it can be none of them, -1.</summary>
    public static int RandomByPercent(float total, params ReadOnlySpan<float> percentages)
    {
        var draw = Chance.Range(0, total);
        for (var i = 0; i < percentages.Length; i++)
            if ((draw -= percentages[i]) < 0) return i;
        return -1;
    }
}
