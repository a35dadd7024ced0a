namespace Wickward.Game;

/// <summary>
/// The name of a key on the control that it presses: Space where the focus stands, Escape on what closes. Seen only by those who
/// use keys.
/// </summary>
public sealed class KeyHint : Component
{
    /// <summary>Its key works wherever the focus is.</summary>
    bool m_always;
    UiGroup m_group = null!;
    [Live] UiControl? m_control;

    protected override void Start() => m_control = Object.GetInParents<UiControl>();

    protected override void Update() => m_group.Alpha = Ui.ShowsKeys && (m_always || m_control is { IsFocused: true }) ? 1 : 0;
}
