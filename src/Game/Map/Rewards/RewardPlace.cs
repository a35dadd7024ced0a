namespace Wickward.Game;

/// <summary>Finds room for a row of lights near the hero: above, in front, behind, or beside. Never in a wall, and never where things would fall out of the floor.</summary>
static class RewardPlace
{
    public const float Step = 1.25f;
    const float LightRadius = 0.6f, Margin = 1, WallOffset = 0.2f, Up = 3.75f, BelowCeiling = 1.5f, LeastHeadroom = 2, Aside = 3, GroundBelow = 3;
    const int Solid = GameLayer.Solid;

    /// <summary>Finds the middle of the row; false when there is no room.</summary>
    public static bool Find(Vector2 hero, bool looksRight, int count, out Vector2 place)
    {
        var from = hero + Vector2.UnitY;
        var (left, right) = (Margin + count / 2 * Step, Margin + (count - 1) / 2 * Step);
        var front = looksRight ? Vector2.UnitX : -Vector2.UnitX;
        return Over(from, from.Y, left, right, out place)
            || From(from, front, out var ahead) && Over(ahead, from.Y, left, right, out place)
            || From(from, -front, out var behind) && Over(behind, from.Y, left, right, out place)
            || From(from, front, out place) && Misses(place, left, right) == 0
            || From(from, -front, out place) && Misses(place, left, right) == 0;
    }

    static bool From(Vector2 from, Vector2 side, out Vector2 place)
    {
        place = from + side * Aside;
        return !Physics.FreeRay(from, side, Aside, Solid).Hit && Physics.Ray(place, -Vector2.UnitY, GroundBelow, GameLayer.HeroGround).Hit;
    }

    static bool Over(Vector2 from, float heroY, float left, float right, out Vector2 place)
    {
        place = End(from, Vector2.UnitY, Up) - new Vector2(0, BelowCeiling);
        if (place.Y < heroY + LeastHeadroom) return false;
        var off = Misses(place, left, right);
        if (off == 0) return true;
        // Tries again a little away from the wall that is in the way.
        var moved = place - new Vector2(off, 0);
        if (Physics.FreeRay(place, new(-off, 0), MathF.Abs(off), Solid).Hit || Misses(moved, left, right) != 0) return false;
        place = moved;
        return true;
    }

    /// <summary>Distance by which the row reaches into a wall: negative on the left, positive on the right, 0 for none.</summary>
    static float Misses(Vector2 place, float left, float right)
    {
        for (var height = LightRadius; height >= -LightRadius; height -= 2 * LightRadius)
        {
            var at = place + new Vector2(0, height);
            if (Physics.FreeRay(at, -Vector2.UnitX, left, Solid) is { Hit: true } a) return place.X - left - WallOffset - a.Point.X;
            if (Physics.FreeRay(at, Vector2.UnitX, right, Solid) is { Hit: true } b) return place.X + right + WallOffset - b.Point.X;
        }
        return 0;
    }

    static Vector2 End(Vector2 from, Vector2 way, float length) => Physics.FreeRay(from, way, length, Solid) is { Hit: true } hit ? hit.Point : from + way * length;
}
