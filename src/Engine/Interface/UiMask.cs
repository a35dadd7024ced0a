namespace Wickward.Engine;

/// <summary>Cuts off what lies outside its rectangle, for drawing and for taps.</summary>
public sealed partial class UiMask : Component
{
    /// <summary>A picture whose solid part is left, as for a head in a round frame; none = the rectangle.</summary>
    public SpriteFrame? Shape { get; set; }
}
