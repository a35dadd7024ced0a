namespace Wickward.Engine;

/// <summary>Fades, disables or lets taps through for a whole subtree.</summary>
public sealed partial class UiGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    /// <summary>Off: taps go through to what lies behind.</summary>
    public bool BlocksInput { get; set; } = true;
    /// <summary>Groups further up do not count for this subtree.</summary>
    public bool IgnoreParents { get; set; }
}
