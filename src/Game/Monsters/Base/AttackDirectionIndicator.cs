namespace Wickward.Game;

/// <summary>A line that tells where an attack will go. It fades in, follows its owner's aim, and fades when the attack comes.</summary>
public sealed class AttackDirectionIndicator : Component
{
    float m_fadeInDuration = 0.25f, m_fadeOutDuration = 0.12f, m_length = 10;
    Ease m_fadeInEase = Ease.OutQuad, m_fadeOutEase = Ease.Linear;
    Color m_baseColor = Palette.Get("harm");
    float m_startAlpha = 0.7f, m_endAlpha;
    LineRenderer m_lineRenderer = null!;
    [Live] Tween? m_fade;

    public bool Active { get; private set; }

    protected override void Awake()
    {
        m_lineRenderer ??= Object.Need<LineRenderer>();
        m_lineRenderer.InWorld = true;
        Object.SetActive(false);
    }

    public void Activate(Vector2 startPos, Vector2 direction)
    {
        Active = true;
        Object.SetActive(true);
        Fade(0, 1, m_fadeInDuration, m_fadeInEase);
        UpdateDirection(startPos, direction);
    }

    public void UpdateDirection(Vector2 startPos, Vector2 direction)
    {
        if (!Active) return;
        m_lineRenderer.SetPoint(0, startPos);
        m_lineRenderer.SetPoint(1, startPos + direction * m_length);
    }

    public void Deactivate()
    {
        if (Active) Fade(1, 0, m_fadeOutDuration, m_fadeOutEase).OnComplete(End);
    }

    void End()
    {
        Active = false;
        Object.SetActive(false);
    }

    Tween Fade(float from, float to, float seconds, Ease ease)
    {
        m_fade?.Kill();
        SetAlpha(from);
        return m_fade = Tweens.Value(from, to, seconds, SetAlpha).SetEase(ease).SetTarget(this);
    }

    void SetAlpha(float share)
    {
        m_lineRenderer.Color = m_baseColor.WithAlpha(m_startAlpha * share);
        m_lineRenderer.EndColor = m_baseColor.WithAlpha(m_endAlpha * share);
    }
}
