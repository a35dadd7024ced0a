namespace Wickward.Engine;

/// <summary>Cuts off what lies outside its rectangle, for drawing and for taps.</summary>
public sealed partial class UiMask : Component;
