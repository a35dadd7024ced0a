namespace Wickward.Game;

/// <summary>The small bar over a monster that was just struck.</summary>
public sealed class MonsterHealthBar : Component
{
    SpriteRenderer m_background = null!, m_filler = null!;
    float m_visibleDuration = 2;
    [Live] double m_until;

    protected override void Awake() => Show(false);

    public void UpdateHealthBar(float hpPercent)
    {
        Show(hpPercent > 0);
        if (hpPercent <= 0) return;
        m_until = Time.Now + m_visibleDuration;
        m_filler.Size = m_filler.Size with { X = (m_background.Size.X - 0.08f) * hpPercent };
    }

    void Show(bool shown) => m_background.Enabled = m_filler.Enabled = Enabled = shown;

    protected override void LateUpdate()
    {
        if (Time.Now > m_until) Show(false);
        // The bar is never mirrored with its monster.
        Object.LocalScale = new(MathF.Sign(Object.Parent!.WorldScale.X), 1);
    }
}
