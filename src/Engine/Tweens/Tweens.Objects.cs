using System.Numerics;

namespace Wickward.Engine;

/// <summary>Tweens of scene objects and their renderers.</summary>
public static partial class Tweens
{
    static readonly TweenProperty s_position = TweenProperty.Of<SceneObject>(o => o.Position, (o, v) => o.Position = v);
    static readonly TweenProperty s_x = TweenProperty.Of<SceneObject>(o => o.Position.X, (o, v) => o.Position = new(v, o.Position.Y));
    static readonly TweenProperty s_y = TweenProperty.Of<SceneObject>(o => o.Position.Y, (o, v) => o.Position = new(o.Position.X, v));
    static readonly TweenProperty s_local = TweenProperty.Of<SceneObject>(o => o.LocalPosition, (o, v) => o.LocalPosition = v);
    static readonly TweenProperty s_localY = TweenProperty.Of<SceneObject>(o => o.LocalPosition.Y, (o, v) => o.LocalPosition = new(o.LocalPosition.X, v));
    static readonly TweenProperty s_scale = TweenProperty.Of<SceneObject>(o => o.LocalScale, (o, v) => o.LocalScale = v);
    static readonly TweenProperty s_rotation = TweenProperty.Of<SceneObject>(o => o.LocalRotation, (o, v) => o.LocalRotation = v);
    static readonly TweenProperty s_tint = TweenProperty.Of<Renderer>(r => r.Color, (r, v) => r.Color = v);
    static readonly TweenProperty s_alpha = TweenProperty.Of<Renderer>(r => r.Color.A, (r, v) => r.Color = r.Color.WithAlpha(v));

    public static Tween Move(this SceneObject o, Vector2 to, float seconds) => Start(o, s_position, new(to, 0, 0), seconds);
    public static Tween MoveLocal(this SceneObject o, Vector2 to, float seconds) => Start(o, s_local, new(to, 0, 0), seconds);
    public static Tween MoveX(this SceneObject o, float to, float seconds) => Start(o, s_x, new(to), seconds);
    public static Tween MoveY(this SceneObject o, float to, float seconds) => Start(o, s_y, new(to), seconds);
    public static Tween MoveLocalY(this SceneObject o, float to, float seconds) => Start(o, s_localY, new(to), seconds);
    public static Tween Scale(this SceneObject o, Vector2 to, float seconds) => Start(o, s_scale, new(to, 0, 0), seconds);
    public static Tween Scale(this SceneObject o, float to, float seconds) => Start(o, s_scale, new(to, to, 0, 0), seconds);
    /// <summary>Turns the object to an angle in its parent, the shorter way round.</summary>
    public static Tween Rotate(this SceneObject o, float degrees, float seconds) => Start(o, s_rotation, new(degrees), seconds, TweenStart.Angle);
    /// <summary>Turns the object by an angle, also by several turns.</summary>
    public static Tween RotateBy(this SceneObject o, float degrees, float seconds) => Start(o, s_rotation, new(degrees), seconds, TweenStart.By);

    /// <summary>Moves the object through all the points at an even speed (before the ease).</summary>
    public static Tween Path(this SceneObject o, Vector2[] points, float seconds, bool smooth = true)
    {
        var tween = Start(o, s_position, default, seconds);
        var run = tween.Run!;
        run.Motion = TweenMotions.Path;
        run.Points = points;
        run.Extra.X = smooth ? 1 : 0;
        return tween;
    }

    public static Tween Jump(this SceneObject o, Vector2 to, float height, int jumps, float seconds)
    {
        var tween = Start(o, s_position, new(to, 0, 0), seconds);
        var run = tween.Run!;
        run.Motion = TweenMotions.Hops;
        run.Extra = new(height, Math.Max(jumps, 1), 0, 0);
        return tween;
    }

    /// <summary>Shakes the object around its place in the parent, where it comes to rest. Vibrato = jerks a second.</summary>
    public static Tween Shake(this SceneObject o, float seconds, float strength, int vibrato = 10)
    {
        var tween = Start(o, s_local, default, seconds, TweenStart.Around).SetEase(Ease.Linear);
        var run = tween.Run!;
        run.Motion = TweenMotions.Shake;
        run.Extra = new(Swings(seconds, vibrato), strength, Chance.Value * MathF.Tau, Chance.Value * 100);
        return tween;
    }

    /// <summary>Swings the scale out by this much, back over the middle (elasticity 0: only back to it), and to rest at the old scale.</summary>
    public static Tween PunchScale(this SceneObject o, Vector2 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        Punch(o, s_scale, by, seconds, vibrato, elasticity);

    static Tween Punch(SceneObject o, TweenProperty property, Vector2 by, float seconds, int vibrato, float elasticity)
    {
        var tween = Start(o, property, new(by, 0, 0), seconds, TweenStart.Around).SetEase(Ease.Linear);
        var run = tween.Run!;
        run.Motion = TweenMotions.Punch;
        run.Extra = new(Swings(seconds, vibrato), elasticity, 0, 0);
        return tween;
    }

    static int Swings(float seconds, int vibrato) => Math.Max(2, (int)(vibrato * seconds));

    public static Tween Tint(this Renderer r, Color to, float seconds) => Start(r, s_tint, TweenProperty.Pack(to), seconds);
    public static Tween Fade(this Renderer r, float alpha, float seconds) => Start(r, s_alpha, new(alpha), seconds);
}
