namespace Wickward.Engine;

/// <summary>Fades, disables or lets taps through for a whole subtree.</summary>
public sealed partial class UiGroup : Component
{
    /// <summary>Fades everything below as one picture: nothing shines through what lies above it.</summary>
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    /// <summary>Off: taps go through to what lies behind.</summary>
    public bool BlocksInput { get; set; } = true;
    /// <summary>Groups further up do not decide whether this subtree can be used.</summary>
    public bool IgnoreParents { get; set; }
}
