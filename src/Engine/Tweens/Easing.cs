namespace Wickward.Engine;

/// <summary>The curves behind <see cref="Ease"/>: 0 gives 0 and 1 gives 1 for all of them.</summary>
static class Easing
{
    const float Back = 1.70158f, BackInOut = Back * 1.525f;

    public static float At(Ease ease, float t)
    {
        if (t <= 0) return 0;
        if (t >= 1) return 1;
        var rest = 1 - t;
        return ease switch
        {
            Ease.Linear => t,
            Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
            Ease.InQuad => t * t,
            Ease.InOutQuad => t < .5f ? 2 * t * t : 1 - 2 * rest * rest,
            Ease.InCubic => t * t * t,
            Ease.OutCubic => 1 - rest * rest * rest,
            Ease.InOutCubic => t < .5f ? 4 * t * t * t : 1 - 4 * rest * rest * rest,
            Ease.InQuart => t * t * t * t,
            Ease.OutQuart => 1 - rest * rest * rest * rest,
            Ease.InOutQuart => t < .5f ? 8 * t * t * t * t : 1 - 8 * rest * rest * rest * rest,
            Ease.InQuint => t * t * t * t * t,
            Ease.OutQuint => 1 - rest * rest * rest * rest * rest,
            Ease.InOutQuint => t < .5f ? 16 * t * t * t * t * t : 1 - 16 * rest * rest * rest * rest * rest,
            Ease.InExpo => MathF.Pow(2, -10 * rest),
            Ease.OutExpo => 1 - MathF.Pow(2, -10 * t),
            Ease.InOutExpo => t < .5f ? MathF.Pow(2, 20 * t - 10) / 2 : 1 - MathF.Pow(2, 10 - 20 * t) / 2,
            Ease.InBack => t * t * ((Back + 1) * t - Back),
            Ease.OutBack => 1 - rest * rest * ((Back + 1) * rest - Back),
            Ease.InOutBack => t < .5f
                ? 2 * t * t * ((BackInOut + 1) * 2 * t - BackInOut)
                : 1 - 2 * rest * rest * ((BackInOut + 1) * 2 * rest - BackInOut),
            Ease.InElastic => Swing(rest),
            Ease.OutElastic => 1 - Swing(t),
            Ease.InOutElastic => t < .5f ? Swing(1 - 2 * t) / 2 : 1 - Swing(2 * t - 1) / 2,
            _ => 1 - rest * rest,
        };
    }

    /// <summary>A spring that is released at 1 and comes to rest at 0.</summary>
    static float Swing(float t) => MathF.Pow(2, -10 * t) * MathF.Cos(t * MathF.Tau / .3f);
}
