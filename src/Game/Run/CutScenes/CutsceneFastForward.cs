namespace Wickward.Game;

/// <summary>Skips a cut-scene while its button or any key is held for a moment. Keys that were down before do not count.</summary>
public sealed class CutsceneFastForward : Component
{
    /// <summary>Seconds for which the button is seen after a key or a move of the pointer, and in which it goes.</summary>
    const float Shown = 4, Fading = 0.6f;

    float m_condition = 0.6f;
    UiGroup m_group = null!;
    UiImage m_process = null!;
    UiText m_key = null!;
    [Live] bool m_skiped;
    [Live] float m_held, m_quiet;
    [Live] Vector2 m_pointer;
    [Live] GameAction? m_pressed;

    protected override void Awake() => Input.Pressed += OnPressed;

    protected override void OnEnable()
    {
        (m_skiped, m_held, m_quiet, m_pressed) = (false, 0, 0, null);
        m_process.Fill = 0;
        m_key.Text = Texts.Get("key-jump");
    }

    void OnPressed(GameAction action)
    {
        if (Object.ActiveInTree) (m_pressed, m_quiet) = (action, 0);
    }

    protected override void Update()
    {
        // Afterwards the picture belongs to the scene.
        m_quiet = Input.Pointer == m_pointer && m_held == 0 ? m_quiet + Time.RealDelta : 0;
        m_pointer = Input.Pointer;
        // A question of the scene takes the keys first.
        m_group.Alpha = Ui.TakesKeys ? 0 : Math.Clamp((Shown + Fading - m_quiet) / Fading, 0, 1);
        if (m_skiped) return;
        m_held = m_pressed is { } key && Input.IsDown(key) ? m_held + Time.RealDelta : 0;
        m_process.Fill = Math.Min(m_held / m_condition, 1);
        if (m_held < m_condition) return;
        m_skiped = true;
        GameController.SkipCutscene();
    }
}
