namespace Wickward.Game;

/// <summary>Tells what a relic does, beside the one that was tapped. Goes with the next touch, or by itself after a while.</summary>
public sealed class RelicDetailToast : Component
{
    const float Longest = 8;

    UiText m_relicNameText = null!, m_relicDescText = null!;
    /// <summary>Moves beside the relic; else it stays where it lies.</summary>
    bool m_autoAdjustPosition = true;
    Vector2 m_offset = new(46, 0);
    [Live] float m_left;
    [Live] long m_shownIn;

    public void Show(RelicDisplayItem item)
    {
        (m_relicNameText.Text, m_relicDescText.Text) = (item.Relic.relicName, item.Relic.description);
        (m_left, m_shownIn) = (Longest, Time.Frame);
        Object.SetActive(true);
        if (m_autoAdjustPosition) Object.Position = item.Object.Position + m_offset;
    }

    protected override void Update()
    {
        if (!m_autoAdjustPosition) return;
        m_left -= Time.RealDelta;
        if (Input.PointerPressed && m_shownIn != Time.Frame || m_left <= 0) Object.SetActive(false);
    }
}
