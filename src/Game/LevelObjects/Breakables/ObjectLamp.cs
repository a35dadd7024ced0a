namespace Wickward.Game;

/// <summary>A lamp on a chain. Its light flickers; a blow puts it out for good.</summary>
public class ObjectLamp : STObjectInteractive
{
    protected SoftLight m_light = null!;
    Vector2 m_lightFlickerRange = new(0.35f, 0.6f), m_lightFlickerDurationRange = new(0.08f, 0.35f);

    protected override void Awake()
    {
        base.Awake();
        Flicker();
    }

    protected override void OnDestroy() => Tweens.Kill(m_light);

    /// <summary>Fades the light up and down in turn, never twice alike.</summary>
    void Flicker()
    {
        var (low, high, now) = (m_lightFlickerRange.X, m_lightFlickerRange.Y, m_light.Color.A);
        var next = now < (low + high) / 2 ? Chance.Range(Math.Max(now, low), high) : Chance.Range(low, Math.Min(now, high));
        m_light.Fade(next, Chance.Range(m_lightFlickerDurationRange.X, m_lightFlickerDurationRange.Y)).OnComplete(Flicker);
    }

    protected override void OnDeadFinish()
    {
        base.OnDeadFinish();
        Scene.Destroy(Object);
    }
}
