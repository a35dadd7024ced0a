namespace Wickward.Game;

/// <summary>Lets a control rise and sink to draw attention to it, also while the game is paused.</summary>
public sealed class Bob : Component
{
    float m_height = 7, m_seconds = 0.3f;
    [Live] Vector2 m_rest;

    protected override void OnEnable()
    {
        var rect = Object.Need<UiRect>();
        m_rest = rect.Anchored;
        rect.Anchored = m_rest + new Vector2(0, m_height);
        rect.MoveAnchored(m_rest - new Vector2(0, m_height), m_seconds).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo).SetUnscaled();
    }

    protected override void OnDisable()
    {
        Tweens.Kill(Object.Need<UiRect>());
        Object.Need<UiRect>().Anchored = m_rest;
    }
}
