namespace Wickward.Game;

/// <summary>Calculations with directions, for shots and flying things.</summary>
public static class Aim
{
    /// <summary>The direction with length 1, or zero for a way that is too short to have one.</summary>
    public static Vector2 Unit(Vector2 way) => way.Length() <= 1e-5f ? Vector2.Zero : Vector2.Normalize(way);

    public static Vector2 Clockwise(Vector2 way, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-degrees));
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }

    /// <summary>Degrees counter-clockwise from the right.</summary>
    public static float Angle(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    /// <summary>Degrees between two directions, 0 to 180; 0 when one of them is zero.</summary>
    public static float Between(Vector2 a, Vector2 b) => a == Vector2.Zero || b == Vector2.Zero ? 0 : MathF.Abs(MathF.IEEERemainder(Angle(a) - Angle(b), 360));

    /// <summary>Degrees between neighbours in a fan of shots. In a full ring the last one does not repeat the first.</summary>
    public static float Step(float totalAngle, int count) =>
        totalAngle == 360 ? 360f / Math.Max(count, 1) : count > 1 ? totalAngle / (count - 1) : 0;

    /// <summary>Speed at the start of a throw that rises to this height above its end.</summary>
    public static Vector2 Throw(Vector2 from, Vector2 to, float height, float gravityScale = 1)
    {
        var g = Physics.Gravity * gravityScale;
        var (up, down) = to.Y + height < from.Y ? (0, from.Y - to.Y) : (to.Y + height - from.Y, height);
        var time = MathF.Max(MathF.Sqrt(2 * up / g) + MathF.Sqrt(2 * down / g), 0.02f);
        return new((to.X - from.X) / time, (to.Y - from.Y) / time + g * time / 2);
    }

    /// <summary>Moves a step towards the goal like a damped spring.</summary>
    public static Vector2 Smooth(Vector2 now, Vector2 goal, ref Vector2 speed, float time)
    {
        var pull = 2 / MathF.Max(time, 1e-4f);
        var x = pull * Time.Step;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var away = now - goal;
        var push = (speed + pull * away) * Time.Step;
        speed = (speed - pull * push) * decay;
        return goal + (away + push) * decay;
    }
}
