namespace Wickward.Engine;

/// <summary>How a tween repeats: each loop begins anew, runs back after the one before, or goes on from where that ended.</summary>
public enum LoopKind { Restart, Yoyo, Incremental }
