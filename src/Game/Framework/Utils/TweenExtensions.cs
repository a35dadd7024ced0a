namespace Wickward.Game;

/// <summary>Motions that several features use.</summary>
public static class TweenExtensions
{
    /// <summary>Lets an object beat like a heart: to this size and back, so many times; -1 never ends.</summary>
    public static Tween DoScaleUpDown(this SceneObject transform, float multiplier, float duration, int times)
    {
        Tweens.Kill(transform, complete: true);
        return transform.Scale(transform.LocalScale * multiplier, duration).SetLoops(times < 0 ? -1 : times * 2, LoopKind.Yoyo);
    }
}
