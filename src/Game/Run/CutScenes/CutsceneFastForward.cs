namespace Wickward.Game;

/// <summary>Leaves a scene: the button or its key is held for a moment, so that nobody does it by accident.</summary>
public sealed class CutsceneFastForward : Component
{
    float m_condition = 0.6f;
    UiImage m_process = null!;
    UiText m_key = null!;
    [Live] bool m_skiped;
    [Live] float m_held;

    protected override void OnEnable()
    {
        (m_skiped, m_held) = (false, 0);
        m_process.Fill = 0;
        m_key.Text = Texts.Get("key-jump");
    }

    protected override void Update()
    {
        if (m_skiped) return;
        m_held = Input.IsDown(GameAction.Jump) ? m_held + Time.RealDelta : 0;
        m_process.Fill = Math.Min(m_held / m_condition, 1);
        if (m_held < m_condition) return;
        m_skiped = true;
        GameController.SkipCutscene();
    }
}
