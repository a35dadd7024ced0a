using System.Numerics;

namespace Wickward.Engine;

/// <summary>Shaking the picture: single pushes and rumbling.</summary>
public static partial class Camera
{
    /// <summary>Units by which a push of strength 1 moves the picture.</summary>
    const float Reach = 0.16f;

    /// <summary>Seconds of swinging. They run on when a push is refreshed; else pushes in every frame would hold the picture beside its place.</summary>
    static float s_swing;
    static float s_strength, s_seconds, s_passed;
    static Vector2 s_direction;
    static bool s_rumbles;

    /// <summary>A push that fades: refreshes instead of adding up, and ignores the time scale.</summary>
    public static void Shake(float strength, float seconds = 0.3f, Vector2? direction = null)
    {
        // A weak push does not calm a strong one.
        if (strength < Left) return;
        (s_strength, s_seconds, s_passed) = (strength, Math.Max(seconds, 0.02f), 0);
        s_rumbles = false;
        s_direction = direction is { } d && d != Vector2.Zero ? Vector2.Normalize(d) : new(0.35f, -0.94f);
    }

    /// <summary>Uneven trembling around the place instead of one push.</summary>
    public static void Rumble(Vector2 strength, float seconds)
    {
        if (strength.Length() < Left) return;
        (s_strength, s_seconds, s_passed) = (strength.Length(), Math.Max(seconds, 0.02f), 0);
        s_rumbles = true;
        s_direction = strength / Math.Max(s_strength, 0.0001f);
    }

    public static void StopShaking() => s_strength = s_passed = s_seconds = s_swing = 0;

    /// <summary>Strength that the running push still has.</summary>
    static float Left => s_passed >= s_seconds ? 0 : s_strength * Fade(s_passed / s_seconds);

    static float Fade(float t) => (1 - t) * (1 - t);

    static Vector2 Shaking(float realDelta)
    {
        if (s_passed >= s_seconds) { s_swing = 0; return Vector2.Zero; }
        s_passed += realDelta;
        s_swing += realDelta;
        var left = Left * Reach;
        var t = s_swing;
        // Sines of uneven lengths look random without random numbers, so that a replay shows the same.
        if (s_rumbles)
            return s_direction * new Vector2(MathF.Sin(t * 71) + MathF.Sin(t * 113), MathF.Sin(t * 83 + 1) + MathF.Sin(t * 127)) * left * 0.7f;
        var across = new Vector2(-s_direction.Y, s_direction.X);
        return (s_direction * MathF.Cos(t * 62) + across * (0.35f * MathF.Sin(t * 97))) * left;
    }
}
