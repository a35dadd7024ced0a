namespace Wickward.Game;

/// <summary>The name of a key at the control that it presses: Space at the focus, Escape at what closes. Shown only to players who use keys.</summary>
public sealed class KeyHint : Component
{
    /// <summary>Shows the hint wherever the focus is, for keys that always work.</summary>
    bool m_always;
    /// <summary>Shows the hint until something is chosen, where windows begin with nothing.</summary>
    bool m_untilChosen;
    UiGroup m_group = null!;
    /// <summary>The control that the hint belongs to. The hint lies beside it, not in it, so that the focus ring does not cover it.</summary>
    UiControl m_control = null!;
    /// <summary>The action that the key stands for, where each hand has another one.</summary>
    GameAction? m_action;
    UiText m_label = null!;

    protected override void Update()
    {
        if (m_action is { } action) m_label.Text = KeyNames.Of(action);
        m_group.Alpha = Ui.ShowsKeys && (m_untilChosen ? Ui.Focused == null : m_always || m_control.IsFocused) ? Ui.KeyLight : 0;
    }
}
