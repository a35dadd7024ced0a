namespace Wickward.Game;

/// <summary>Why a monster stands still. It goes on when the last reason is gone.</summary>
[Flags]
public enum StopReason { None = 0, Paused = 1, HitStop = 2, Frozen = 4, Introduction = 8 }
