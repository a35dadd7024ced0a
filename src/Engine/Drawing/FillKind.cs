namespace Wickward.Engine;

/// <summary>From where a partly shown picture grows.</summary>
public enum FillKind { Horizontal, HorizontalFromRight, Vertical, VerticalFromTop, Radial, RadialCounter }
