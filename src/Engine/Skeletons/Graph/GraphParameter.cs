namespace Wickward.Engine;

/// <summary>A value by which the game steers an animator.</summary>
readonly record struct GraphParameter(string Name, GraphParameterKind Kind);

enum GraphParameterKind : byte { Bool, Int, Float, Trigger }
