namespace Wickward.Engine;

/// <summary>Which side of the text stands at its place.</summary>
public enum TextAlign { Left, Centre, Right }

/// <summary>Which height of the text stands at its place.</summary>
public enum TextPlace { Top, Middle, Bottom }
