namespace Wickward.Game;

/// <summary>The bar with the hero's relics. One row is always seen, the others can be unfolded.</summary>
public sealed class RelicDisplayBar : Component
{
    const int Columns = 3;
    const float Seconds = 0.5f;

    UiRect m_barRectTransform = null!;
    SceneObject m_toggleButton = null!, m_toggleIcon = null!, m_items = null!;
    float m_baseHeight = 108, m_rowHeight = 92, m_columnWidth = 94, m_edge = 10, m_toggleWidth = 76;
    [Live] bool m_expanded;
    [Live] int m_count;

    /// <summary>Fits the bar after a relic has come or gone.</summary>
    public void UpdateState()
    {
        m_count = 0;
        foreach (var item in m_items.Children) if (item.IsAlive()) m_count++;
        Object.SetActive(m_count > 0);
        m_toggleButton.SetActive(m_count > Columns);
        TogglePanel(m_expanded && m_count > Columns);
    }

    public void ToggleOnClick()
    {
        if (!m_expanded) TrackingManager.Log("IMPRESSION_EXPAND_RELICS");
        TogglePanel(!m_expanded);
    }

    /// <summary>Folds the bar again at a touch anywhere else.</summary>
    protected override void Update()
    {
        if (m_expanded && Input.PointerPressed && !m_barRectTransform.Contains(UiCanvas.FromWindow(Input.Pointer))) TogglePanel(false);
    }

    void TogglePanel(bool expanded)
    {
        m_expanded = expanded;
        var rows = expanded ? (m_count + Columns - 1) / Columns : 1;
        Tweens.Kill(m_barRectTransform);
        var width = m_edge + m_columnWidth * Math.Min(m_count, Columns) + (m_count > Columns ? m_toggleWidth : 0);
        m_barRectTransform.Size = m_barRectTransform.Size with { X = width };
        m_barRectTransform.Resize(new(width, m_baseHeight + (rows - 1) * m_rowHeight), Seconds).SetEase(Ease.OutCubic).SetUnscaled();
        Tweens.Kill(m_toggleIcon);
        m_toggleIcon.Rotate(expanded ? 90 : -90, Seconds).SetUnscaled();
    }
}
