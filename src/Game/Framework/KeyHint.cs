namespace Wickward.Game;

/// <summary>
/// The name of a key at the control that it presses: Space where the focus stands, Escape on what closes. Seen only by those who
/// use keys.
/// </summary>
public sealed class KeyHint : Component
{
    /// <summary>Its key works wherever the focus is.</summary>
    bool m_always;
    UiGroup m_group = null!;
    /// <summary>It lies beside this one, so that its focus ring does not cover it.</summary>
    UiControl m_control = null!;

    protected override void Update() => m_group.Alpha = Ui.ShowsKeys && (m_always || m_control.IsFocused) ? Ui.KeyLight : 0;
}
