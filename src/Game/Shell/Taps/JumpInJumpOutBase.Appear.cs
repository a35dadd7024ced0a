namespace Wickward.Game;

/// <summary>Appearing and disappearing.</summary>
public abstract partial class JumpInJumpOutBase
{
    bool m_fadeActive, m_hideOnStart, m_startWithoutAnimation, m_hideBeforeShow = true;
    Ease m_easeHide = Ease.OutQuad, m_easeShow = Ease.OutElastic;
    float m_durationHide = 0.2f, m_durationShow = 0.2f;

    protected override void OnEnable()
    {
        if (m_startWithoutAnimation) SetFadingValue(m_hideOnStart ? 0 : 1);
        else if (m_hideOnStart) Hide();
        else Show();
    }

    public void Show()
    {
        if (!m_fadeActive) return;
        if (m_hideBeforeShow) SetFadingValue(0);
        DoFading(1, m_durationShow, m_easeShow);
    }

    public void Hide()
    {
        if (m_fadeActive) DoFading(0, m_durationHide, m_easeHide);
    }
}
