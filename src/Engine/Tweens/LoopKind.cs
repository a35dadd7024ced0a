namespace Wickward.Engine;

/// <summary>What the next loop of a tween does: begins anew, goes back and forth, or goes on from where the last one ended.</summary>
public enum LoopKind { Restart, Yoyo, Incremental }
