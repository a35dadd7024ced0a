namespace Wickward.Engine;

/// <summary>Hides all parts of its subtree that are outside of its rectangle; they take no taps either.</summary>
public sealed partial class UiMask : Component
{
    /// <summary>Picture whose solid part is what stays visible, as for a head in a round frame; none = the rectangle.</summary>
    public SpriteFrame? Shape { get; set; }
}
