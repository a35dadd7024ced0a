namespace Wickward.Engine;

/// <summary>Fades, disables or lets taps through for a whole subtree.</summary>
public sealed partial class UiGroup : Component
{
    /// <summary>Alpha of everything below, which fades as one picture: nothing shines through the parts in front.</summary>
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    /// <summary>While false, taps go through to what is behind.</summary>
    public bool BlocksInput { get; set; } = true;
    /// <summary>Keeps groups further up from deciding whether this subtree can be used.</summary>
    public bool IgnoreParents { get; set; }
}
