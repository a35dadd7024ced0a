namespace Wickward.Game;

/// <summary>Calculations with ways along a circle.</summary>
public static class Arc
{
    /// <summary>A point at a share from 0 to 1 of an arc. Its centre lies so far down and to the left of the middle between both ends.</summary>
    public static Vector2 Along(Vector2 from, Vector2 to, float aside, float share)
    {
        var centre = (from + to) / 2 - new Vector2(aside);
        var (a, b) = (from - centre, to - centre);
        var turn = MathF.Atan2(a.X * b.Y - a.Y * b.X, Vector2.Dot(a, b));
        share = Math.Clamp(share, 0, 1);
        var way = Vector2.Transform(a, Matrix3x2.CreateRotation(turn * share));
        var length = float.Lerp(a.Length(), b.Length(), share);
        return way == Vector2.Zero ? to : centre + Vector2.Normalize(way) * length;
    }
}
